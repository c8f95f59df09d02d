import { type DanishRegion, regionsStore } from './regions-store';

export class RegionsQuery {
  readonly regions$ = regionsStore.entities$;

  getRegions(): DanishRegion[] {
    return [...regionsStore.value.entities.values()];
  }

  getCount(): number {
    return regionsStore.getCount();
  }
}

export const regionsQuery = new RegionsQuery();
