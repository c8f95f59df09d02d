import type { Observable } from 'rxjs';
import { type DanishRegion, type RegionsStore, regionsStore } from './regions-store';

export class RegionsQuery {
  readonly regions$: Observable<readonly DanishRegion[]>;

  constructor(private readonly store: RegionsStore) {
    this.regions$ = store.entities$;
  }

  getRegions(): DanishRegion[] {
    return [...this.store.value.entities.values()];
  }

  getCount(): number {
    return this.store.getCount();
  }
}

export const regionsQuery = new RegionsQuery(regionsStore);
