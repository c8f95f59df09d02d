import type { Observable } from 'rxjs';
import type { Province } from '@/api-client/records/location';
import { type ProvincesStore, provincesStore } from './provinces-store';

export class ProvincesQuery {
  readonly provinces$: Observable<readonly Province[]>;
  readonly isLoading$: Observable<boolean>;

  constructor(private readonly store: ProvincesStore) {
    this.provinces$ = store.entities$;
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
  }

  getCount(): number {
    return this.store.getCount();
  }
}

export const provincesQuery = new ProvincesQuery(provincesStore);
