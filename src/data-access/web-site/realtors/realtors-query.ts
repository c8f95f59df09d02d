import { realtorsStore } from './realtors-store';

export class RealtorsQuery {
  readonly active$ = realtorsStore.active$;

  hasEntity(realtorID: string): boolean {
    return realtorsStore.hasEntity(realtorID);
  }
}

export const realtorsQuery = new RealtorsQuery();
