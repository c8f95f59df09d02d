import type { Observable } from 'rxjs';
import type { RealtorModel } from '@/domain/domain-realtors/create-realtor';
import { type RealtorsStore, realtorsStore } from './realtors-store';

export class RealtorsQuery {
  readonly active$: Observable<RealtorModel | undefined>;

  constructor(private readonly store: RealtorsStore) {
    this.active$ = store.active$;
  }

  hasEntity(realtorID: string): boolean {
    return this.store.hasEntity(realtorID);
  }
}

export const realtorsQuery = new RealtorsQuery(realtorsStore);
