import type { Observable } from 'rxjs';
import type { ZipCode } from '@/api-client/records/location';
import { type ZipCodesStore, zipCodesStore } from './zip-codes-store';

export class ZipCodesQuery {
  readonly zipCodes$: Observable<readonly ZipCode[]>;

  constructor(private readonly store: ZipCodesStore) {
    this.zipCodes$ = store.entities$;
  }

  getCount(): number {
    return this.store.getCount();
  }
}

export const zipCodesQuery = new ZipCodesQuery(zipCodesStore);
