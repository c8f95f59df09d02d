import { map, type Observable, tap } from 'rxjs';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import type { AddressesPage, CasesPage } from '@/api-client/records/search-page';
import { createAddressesApi, createCasesApi } from '@/api-client/setup/factories';
import { abortableRequest } from '@/data-access/utils/abortable-request';
import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { setEntities, setProp, setProps } from '@/state/entity-store';
import { type MapPinRecord, mapStore } from './map-store';
import {
  toSearchMapAddressesRequest,
  toSearchMapCasesRequest,
  toSearchMapRentalsRequest,
} from './search-requests';
import { defaultSearchCasesSorting, defaultSearchRentalsSorting } from './search-sorting';

/** Whichever search is answered last, its pins replace all others. */
export class MapService {
  private readonly casesApi = createCasesApi();
  private readonly addressesApi = createAddressesApi();

  searchCases(
    filters: Partial<SearchFilters>,
    box: readonly number[] = [],
    sorting = defaultSearchCasesSorting,
  ): Observable<CasesPage> {
    const request = toSearchMapCasesRequest(filters, box, sorting);
    return abortableRequest(this.casesApi, this.casesApi.searchMapCases, request).pipe(
      map(({ data }) => data ?? {}),
      tap(({ cases, totalHits }) => this.showPins(cases, totalHits)),
    );
  }

  searchRentCases(
    filters: Partial<SearchFilters>,
    box: readonly number[],
    sorting = defaultSearchRentalsSorting,
  ): Observable<CasesPage> {
    const request = toSearchMapRentalsRequest(filters, box, sorting);
    return abortableRequest(this.casesApi, this.casesApi.searchMapRentals, request).pipe(
      map(({ data }) => data ?? {}),
      tap(({ cases, totalHits }) => this.showPins(cases, totalHits)),
    );
  }

  searchSoldAddresses(
    filters: Partial<SearchFilters>,
    box: readonly number[],
    limit: number,
  ): Observable<AddressesPage> {
    const request = toSearchMapAddressesRequest(filters, box, limit);
    return abortableRequest(this.addressesApi, this.addressesApi.searchMapAddresses, request).pipe(
      map(({ data }) => data ?? {}),
      tap(({ addresses, totalHits }) => this.showPins(addresses, totalHits)),
    );
  }

  setEntities(records: readonly (Case | Address)[]): void {
    mapStore.update(setEntities(this.toEntities(records)));
  }

  clearMapPins(): void {
    mapStore.update(setEntities([]), setProps({ totalHits: 0, bbox: undefined }));
  }

  setBbox(bbox: BoundingBox): void {
    mapStore.update(setProp('bbox', bbox));
  }

  toEntities(records: readonly (Case | Address)[] = []): MapPinRecord[] {
    return records.map((record) => ({
      ...record,
      id: 'caseID' in record ? record.caseID : record.addressID,
    }));
  }

  private showPins(records?: readonly (Case | Address)[], totalHits?: number) {
    mapStore.update(setEntities(this.toEntities(records)), setProp('totalHits', totalHits));
  }
}

export const mapService = new MapService();
