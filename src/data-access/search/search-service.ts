import { map, type Observable, of } from 'rxjs';
import type { AddressType } from '@/api-client/enums';
import type { Case } from '@/api-client/records/case';
import type { LocationSearchResult } from '@/api-client/records/location';
import type { CasesPage } from '@/api-client/records/search-page';
import {
  createAddressesApi,
  createCasesApi,
  createPreviewsApi,
  createRealtorsApi,
  createRentalsApi,
} from '@/api-client/setup/factories';
import { abortableRequest } from '@/data-access/utils/abortable-request';
import { isFresh } from '@/data-access/utils/is-fresh';
import type { SearchFilters } from '@/domain/search/search-filters';
import { allSoldAddressTypes } from '@/domain/shared-constants/address-types/address-type-lists';
import { toSearchGeoLocationsRequest } from '@/domain/shared-utils/to-search-geo-locations-request';
import { addEntities, deleteEntities, setProp } from '@/state/entity-store';
import { searchQuery } from './search-query';
import { type SearchRealtorsFilters, toSearchRealtorsRequest } from './search-realtors-request';
import {
  toSearchAddressesRequest,
  toSearchCasesRequest,
  toSearchHighlightedCasesRequest,
  toSearchPreviewsRequest,
  toSearchRentalsRequest,
} from './search-requests';
import {
  type SearchAddressesResult,
  type SearchCasesResult,
  type SearchPreviewsResult,
  type SearchRealtorsResults,
  type SearchRentalsResult,
  toSearchAddressesResult,
  toSearchCasesResult,
  toSearchPreviewsResult,
  toSearchRealtorsResults,
  toSearchRentalsResult,
} from './search-results';
import {
  defaultSearchCasesSorting,
  defaultSearchPreviewsSorting,
  defaultSearchRentalsSorting,
  type SearchSorting,
} from './search-sorting';
import { type SearchEntity, searchStore } from './search-store';
import { toAddressTypesParam } from './to-address-types-param';

type Filters = Partial<SearchFilters>;
type HasherFn = (text: string) => string;

/**
 * Every search is sent when its stream is subscribed and cancelled when the subscriber leaves. It gives
 * one result, or fails with the error of its request.
 */
export class SearchService {
  readonly searchQuery = searchQuery;
  private readonly casesApi = createCasesApi();
  private readonly realtorsApi = createRealtorsApi();
  private readonly addressesApi = createAddressesApi();
  private readonly rentalsApi = createRentalsApi();
  private readonly previewsApi = createPreviewsApi();

  readonly toSearchCasesResult = toSearchCasesResult;
  readonly toSearchListCasesResult = toSearchCasesResult;
  readonly toSearchRentalsResult = toSearchRentalsResult;
  readonly toSearchAddressesResult = toSearchAddressesResult;
  readonly toSearchPreviewsResult = toSearchPreviewsResult;
  readonly toSearchRealtorsResults = toSearchRealtorsResults;
  readonly toSearchGeoLocationsRequest = toSearchGeoLocationsRequest;
  readonly toSearchAddressesRequest = toSearchAddressesRequest;

  private hasherFn?: HasherFn;

  /** Keeps the keys of the stored results short. Equal texts must give equal hashes, others never in practice. */
  setHasherFn(hasherFn: HasherFn): void {
    this.hasherFn = hasherFn;
  }

  getSearchHash(value: unknown): string {
    const text = JSON.stringify(value) ?? '';
    return this.hasherFn ? this.hasherFn(text) : text;
  }

  searchCasesByLocations(text: string, addressTypes?: AddressType[]): Observable<LocationSearchResult> {
    this.rememberText(text);
    return abortableRequest(this.casesApi, this.casesApi.searchCasesByLocations, {
      text,
      addressTypes: toAddressTypesParam({ addressTypes }),
    }).pipe(map(({ data }) => data));
  }

  searchSoldAddressesByLocations(
    text: string,
    addressTypes: readonly AddressType[] = allSoldAddressTypes,
  ): Observable<LocationSearchResult> {
    this.rememberText(text);
    return abortableRequest(this.addressesApi, this.addressesApi.searchAddressesByLocations, {
      text,
      addressTypes: toAddressTypesParam({ addressTypes: [...addressTypes] }),
      sold: true,
    }).pipe(map(({ data }) => data));
  }

  searchRentalsByLocations(text: string, addressTypes?: AddressType[]): Observable<LocationSearchResult> {
    this.rememberText(text);
    return abortableRequest(this.rentalsApi, this.rentalsApi.searchRentalsByLocations, {
      text,
      addressTypes: toAddressTypesParam({ addressTypes }),
    }).pipe(map(({ data }) => data));
  }

  searchAddressesByLocations(text: string, addressTypes?: AddressType[]): Observable<LocationSearchResult> {
    return abortableRequest(this.addressesApi, this.addressesApi.searchAddressesByLocations, {
      text,
      addressTypes: toAddressTypesParam({ addressTypes }),
    }).pipe(map(({ data }) => data));
  }

  searchAddressesByName(text: string): Observable<LocationSearchResult> {
    return abortableRequest(this.addressesApi, this.addressesApi.searchAddressesByLocations, { text }).pipe(
      map(({ data }) => data),
    );
  }

  searchPreviewsByLocations(text: string, addressTypes?: AddressType[]): Observable<LocationSearchResult> {
    return abortableRequest(this.previewsApi, this.previewsApi.searchCasePreviewsByLocations, {
      text,
      addressTypes: toAddressTypesParam({ addressTypes }),
    }).pipe(map(({ data }) => data));
  }

  searchRealtorsByLocations(text: string): Observable<LocationSearchResult> {
    return abortableRequest(this.realtorsApi, this.realtorsApi.searchRealtorsByLocations, { text }).pipe(
      map(({ data }) => data),
    );
  }

  searchCases(filters: Filters, sorting = defaultSearchCasesSorting): Observable<SearchCasesResult> {
    return this.answerFromStore(filters, () =>
      abortableRequest(this.casesApi, this.casesApi.searchCases, toSearchCasesRequest(filters, sorting)),
    );
  }

  /** Shares its stored results with `searchCases`. */
  searchListCases(filters: Filters, sorting = defaultSearchCasesSorting): Observable<SearchCasesResult> {
    return this.answerFromStore(filters, () =>
      abortableRequest(this.casesApi, this.casesApi.searchListCases, toSearchCasesRequest(filters, sorting)),
    );
  }

  /** Different ones each time, so they are never stored. */
  searchHighlightedCases(filters: Filters, pageSize: number): Observable<SearchCasesResult> {
    return abortableRequest(
      this.casesApi,
      this.casesApi.searchCases,
      toSearchHighlightedCasesRequest(filters, pageSize),
    ).pipe(map(({ data }) => toSearchCasesResult(data)));
  }

  searchRentals(filters: Filters, sorting = defaultSearchRentalsSorting): Observable<SearchRentalsResult> {
    return abortableRequest(
      this.rentalsApi,
      this.rentalsApi.searchRentals,
      toSearchRentalsRequest(filters, sorting),
    ).pipe(map(({ data }) => toSearchRentalsResult(data)));
  }

  searchListRentals(
    filters: Filters,
    sorting = defaultSearchRentalsSorting,
  ): Observable<SearchRentalsResult> {
    return abortableRequest(
      this.rentalsApi,
      this.rentalsApi.searchListRentals,
      toSearchRentalsRequest(filters, sorting),
    ).pipe(map(({ data }) => toSearchRentalsResult(data)));
  }

  searchSoldAddresses(filters: Filters): Observable<SearchAddressesResult> {
    return this.searchAddresses(filters, true);
  }

  searchAddresses(filters: Filters, sold = false): Observable<SearchAddressesResult> {
    return abortableRequest(
      this.addressesApi,
      this.addressesApi.searchAddresses,
      toSearchAddressesRequest(filters, sold),
    ).pipe(map(({ data }) => toSearchAddressesResult(data)));
  }

  searchListAddresses(
    filters: Filters,
    sold = false,
    isSoldOrUnsold = false,
  ): Observable<SearchAddressesResult> {
    return abortableRequest(
      this.addressesApi,
      this.addressesApi.searchListAddresses,
      toSearchAddressesRequest(filters, isSoldOrUnsold ? undefined : sold),
    ).pipe(map(({ data }) => toSearchAddressesResult(data)));
  }

  searchPreviews(filters: Filters, sorting = defaultSearchPreviewsSorting): Observable<SearchPreviewsResult> {
    return abortableRequest(
      this.previewsApi,
      this.previewsApi.searchPreviews,
      toSearchPreviewsRequest(filters, sorting),
    ).pipe(map(({ data }) => toSearchPreviewsResult(data)));
  }

  searchListPreviews(
    filters: Filters,
    sorting = defaultSearchPreviewsSorting,
  ): Observable<SearchPreviewsResult> {
    return abortableRequest(
      this.previewsApi,
      this.previewsApi.searchListPreviews,
      toSearchPreviewsRequest(filters, sorting),
    ).pipe(map(({ data }) => toSearchPreviewsResult(data)));
  }

  searchRealtors(filters: SearchRealtorsFilters, sorting?: SearchSorting): Observable<SearchRealtorsResults> {
    return abortableRequest(
      this.realtorsApi,
      this.realtorsApi.searchRealtors,
      toSearchRealtorsRequest(filters, sorting),
    ).pipe(map(({ data }) => toSearchRealtorsResults(data)));
  }

  getCachedSearch(filters: Filters): SearchEntity | undefined {
    return searchStore.getEntity(this.getSearchHash(filters));
  }

  upsertSearchResults(filters: Filters, cases: Case[], totalHits: number): void {
    this.storeResult(filters, { totalHits, cases });
  }

  forgetSearchResults(filters: Filters): void {
    searchStore.update(deleteEntities(this.getSearchHash(filters)));
  }

  /** Changes nothing when the search has no stored result yet. */
  updateSearchResults(filters: Filters, cases: Case[], firstCase?: Case): void {
    const held = this.getCachedSearch(filters);
    if (!held) return;
    const listed = firstCase ? [firstCase, ...cases] : cases;
    searchStore.update(addEntities({ ...held, result: { totalHits: listed.length, cases: listed } }));
  }

  convertToSearchEntity({ filters, result }: { filters: Filters; result: SearchCasesResult }): SearchEntity {
    return { id: this.getSearchHash(filters), result };
  }

  private rememberText(text: string) {
    searchStore.update(setProp('query', text));
  }

  /** Looks for a stored result when it is called, not when the stream is subscribed. */
  private answerFromStore(
    filters: Filters,
    search: () => Observable<{ data: CasesPage }>,
  ): Observable<SearchCasesResult> {
    const held = this.getCachedSearch(filters);
    if (held && isFresh(held.answeredAt)) return of(held.result);
    return search().pipe(
      map(({ data }) => {
        const result = toSearchCasesResult(data);
        // What has found nothing this time may do so the next, and people do come back to look.
        if (result.cases.length > 0) this.storeResult(filters, result, Date.now());
        return result;
      }),
    );
  }

  private storeResult(
    filters: Filters,
    result: SearchCasesResult,
    answeredAt = this.getCachedSearch(filters)?.answeredAt ?? Date.now(),
  ) {
    const outdated = [...searchStore.value.entities.values()].filter((held) => !isFresh(held.answeredAt));
    searchStore.update(
      // Nobody is given them any more, and each may hold hundreds of homes.
      deleteEntities(outdated.map(({ id }) => id)),
      addEntities({ ...this.convertToSearchEntity({ filters, result }), answeredAt }),
    );
  }
}

export const searchService = new SearchService();
