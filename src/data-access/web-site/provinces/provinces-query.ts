import { provincesStore } from './provinces-store';

export class ProvincesQuery {
  readonly provinces$ = provincesStore.entities$;
  readonly isLoading$ = provincesStore.select(({ isLoading }) => isLoading);

  getCount(): number {
    return provincesStore.getCount();
  }
}

export const provincesQuery = new ProvincesQuery();
