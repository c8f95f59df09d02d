import { zipCodesStore } from './zip-codes-store';

export class ZipCodesQuery {
  readonly zipCodes$ = zipCodesStore.entities$;

  getCount(): number {
    return zipCodesStore.getCount();
  }
}

export const zipCodesQuery = new ZipCodesQuery();
