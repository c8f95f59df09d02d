import {
  catchError,
  EMPTY,
  filter,
  forkJoin,
  map,
  mergeMap,
  type Observable,
  of,
  Subject,
  switchMap,
  take,
  tap,
} from 'rxjs';
import { RegistrationType } from '@/api-client/enums';
import type { Address } from '@/api-client/records/address';
import { createAddressesApi } from '@/api-client/setup/factories';
import type { AddressesApi } from '@/api-client/tags';
import { searchService } from '@/data-access/search/search-service';
import { isFresh } from '@/data-access/utils/is-fresh';
import { isServer } from '@/data-access/utils/is-server';
import { keepEqual } from '@/data-access/utils/keep-equal';
import { logFailure } from '@/data-access/utils/log-failure';
import { requireID } from '@/data-access/utils/require-id';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import {
  type AddressTimelineEvent,
  createAddressTimeline,
} from '@/domain/domain-address-timeline/create-address-timeline';
import { type AddressModel, createAddress } from '@/domain/domain-addresses/create-address';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { addEntities, setActiveId, setProp, setProps, upsertEntities } from '@/state/entity-store';
import { extractGstkvhxfromSlug, extractIDfromSlug, isSlugEndsWithAddressID } from './address-slug';
import { addressesQuery } from './addresses-query';
import { addressesStore } from './addresses-store';

/** The case is the one to select among those of the address. */
type FetchAddressArgument = { slug: string; caseID?: string };

const NEARBY_METRES = 1000;
const NEARBY_PER_PAGE = 10;

/** An address that was loaded a while ago is shown at once, and asked for anew. */
export class AddressesService {
  private readonly api = createAddressesApi();

  readonly extractIDfromSlug = extractIDfromSlug;
  readonly extractGstkvhxfromSlug = extractGstkvhxfromSlug;
  readonly isSlugEndsWithAddressID = isSlugEndsWithAddressID;

  private readonly load$ = new Subject<FetchAddressArgument>();
  private readonly loadByAddressID$ = new Subject<string>();
  /** When each held address was told of last, by its slug. */
  private readonly toldAt = new Map<string, number>();

  constructor() {
    this.doLoad();
    this.doLoadByAddressID();
  }

  /** Loads side by side; the address that arrives last becomes the active one. */
  load(argument: FetchAddressArgument): void {
    this.load$.next(argument);
  }

  /** Loads side by side, and leaves the active address alone. */
  loadByAddressID(addressID: string): void {
    this.loadByAddressID$.next(addressID);
  }

  loadOrFetch(argument: FetchAddressArgument): Observable<AddressModel | undefined> {
    const isHeld = !isServer && addressesQuery.hasEntity(argument.slug);
    return isHeld ? this.activate(argument.slug) : this.fetch(argument);
  }

  /** Never fails: the store tells of a failure, and the stream then ends without an address. */
  fetch(argument: FetchAddressArgument): Observable<AddressModel | undefined> {
    const { slug, caseID } = argument;
    console.debug('[AddressService.fetch()] query:', argument);
    if (addressesQuery.hasEntity(slug)) {
      console.log(`[AddressesService] Address "${slug}" already exists in store, returning it..`);
      const active$ = this.activate(slug);
      this.setActiveCase(caseID);
      if (this.isUpToDate(slug)) return active$;
    } else {
      console.log(`[AddressesService] Address "${slug}" does not exist in store, fetching it..`);
      addressesStore.update(setProp('isLoading', true));
    }
    const address$ = isSlugEndsWithAddressID(slug)
      ? this.fetchWithEventsByID(extractIDfromSlug(slug))
      : this.fetchWithEventsByKey(extractGstkvhxfromSlug(slug), caseID);
    return address$.pipe(
      tap((address) => {
        console.log(`[AddressesService] Fetched address "${address.slug}" successfully!`);
        this.takeOver(address);
        addressesStore.update(setActiveId(address.slug), setProp('isLoading', false));
      }),
    );
  }

  /** Whether the address is held as the backend has told of it lately. */
  isUpToDate(slug: string): boolean {
    return addressesQuery.hasEntity(slug) && isFresh(this.toldAt.get(slug));
  }

  /** Holds what the backend has just told of an address. The case that was selected stays so. */
  takeOver(address: AddressModel): void {
    const held = addressesStore.getEntity(address.slug);
    const selected = address.cases?.find(({ caseID }) => caseID === held?.case?.caseID);
    const told = selected ? { ...address, case: selected } : address;
    this.toldAt.set(address.slug, Date.now());
    addressesStore.update(addEntities(keepEqual(held && [held], [told], ({ slug }) => slug)));
  }

  /** Takes over addresses that were fetched elsewhere, but for those that are held already. */
  hydrate(addresses?: AddressModel | readonly AddressModel[] | null, isLoading = false): void {
    const added = [addresses ?? []].flat().filter(({ slug }) => !addressesQuery.hasEntity(slug));
    for (const { slug } of added) this.toldAt.set(slug, Date.now());
    if (added.length > 0) addressesStore.update(addEntities(added), setProp('isLoading', isLoading));
  }

  /** Selects the case wherever it is held. */
  setActiveCase(caseID?: string | null): void {
    const { entities, activeId } = addressesStore.value;
    const active = activeId === undefined ? undefined : entities.get(activeId);
    if (!caseID || active?.case?.caseID === caseID) return;
    const changed = [...entities.values()].flatMap(({ slug, cases }) => {
      const selected = cases?.find((candidate) => candidate.caseID === caseID);
      return selected ? { slug, case: selected } : [];
    });
    if (changed.length > 0) addressesStore.update(upsertEntities(changed));
  }

  fetchAddressByAddressID(addressID: string, caseID?: string): Observable<AddressModel | null> {
    return this.lookUp(
      this.api.addressesAddressID({ addressID }),
      caseID,
      `Error fetching address by ID ${addressID} due to:`,
    );
  }

  fetchAddressByCaseID(caseID: string): Observable<AddressModel | null> {
    return this.lookUp(
      this.api.addressLightCaseID({ caseID }),
      caseID,
      `Error fetching address by case ID ${caseID} due to:`,
    );
  }

  fetchAddressByGstkvhx(gstkvhx: string, caseID?: string): Observable<AddressModel | null> {
    return this.lookUp(
      this.api.addressGstkvhx({ gstkvhx }),
      caseID,
      `Error fetching address by Gstkvhx key "${gstkvhx}" due to:`,
    );
  }

  /** Newest first; null when the history is unknown. */
  fetchEvents(addressID: string): Observable<AddressTimelineEvent[] | null> {
    return sentRequestBody(this.api.getAddressTimeline({ addressID })).pipe(
      map((events) => (events ? createAddressTimeline(events) : null)),
      logFailure('warn', 'Failed to fetch address timeline due to:', null),
    );
  }

  /** The homes of the same kind sold around the address within a year, nearest first. */
  fetchAddressesNearby(
    address: Pick<AddressModel, 'addressID' | 'addressType' | 'coordinates'>,
    scope: SearchFiltersScope,
    radius = NEARBY_METRES,
    perPage = NEARBY_PER_PAGE,
  ): Observable<AddressModel[]> {
    const { lat, lon } = address.coordinates ?? {};
    if (!lat || !lon) return EMPTY;
    const filters = {
      scope,
      perPage,
      radius: { radius, centerPoint: { latitude: lat, longitude: lon } },
      sortByDistanceCenter: [lon, lat] as [number, number],
      addressTypes: address.addressType && [address.addressType],
      sortBy: 'distance',
      soldMonthsBack: 12,
      sortAscending: true,
      registrationTypes: [RegistrationType.Normal],
    };
    return searchService
      .searchAddresses(filters, true)
      .pipe(map(({ addresses }) => addresses.filter(({ addressID }) => addressID !== address.addressID)));
  }

  fetchAddressDescription(addressID: string): Observable<unknown> {
    return sentRequestBody(this.api.addressesAddressIDDescription({ addressID })).pipe(
      map((description) => description || null),
    );
  }

  /** As the backend sends it. */
  fetchAddressByLegacyID(legacyId: string | number): Observable<Address> {
    return sentRequestBody(this.api.getAddressByLegacyID({ legacyId }));
  }

  private activate(slug: string) {
    addressesStore.update(setProp('isLoading', false), setActiveId(slug));
    return addressesQuery.active$;
  }

  private fetchWithEventsByID(addressID: string): Observable<AddressModel> {
    return forkJoin([this.fetchAddressByAddressID(addressID), this.fetchEvents(addressID)]).pipe(
      mergeMap(([address, events]) => {
        if (!address) return EMPTY;
        console.log(
          `[AddressesService] Fetched address "${address.slug}" by ID "${addressID}" successfully!`,
        );
        return of({ ...address, events: events ?? undefined });
      }),
    );
  }

  /** The history goes by the address id, which only the address tells. */
  private fetchWithEventsByKey(gstkvhx: string, caseID?: string): Observable<AddressModel> {
    return this.fetchAddressByGstkvhx(gstkvhx, caseID).pipe(
      filter((address) => address !== null),
      switchMap((address) => {
        console.log(
          `[AddressesService] Fetched address "${address.slug}" by Gstkvhx "${gstkvhx}" successfully!`,
        );
        return this.fetchEvents(address.addressID).pipe(
          map((events) => ({ ...address, events: events ?? undefined })),
        );
      }),
    );
  }

  private lookUp(
    request: ReturnType<AddressesApi['addressesAddressID']>,
    caseID: string | undefined,
    message: string,
  ): Observable<AddressModel | null> {
    return sentRequestBody(request).pipe(
      requireID('addressID'),
      map((address) => createAddress(address, caseID)),
      catchError((error) => {
        console.error(message, error);
        addressesStore.update(
          setProps({ error: { text: 'Failed to fetch address details!', cause: error }, isLoading: false }),
        );
        return of(null);
      }),
    );
  }

  private doLoad() {
    // A held address comes as a stream without an end, of which every visit would leave one behind.
    this.load$.pipe(mergeMap((argument) => this.fetch(argument).pipe(take(1)))).subscribe();
  }

  private doLoadByAddressID() {
    this.loadByAddressID$
      .pipe(
        tap(() => addressesStore.update(setProp('isLoading', true))),
        mergeMap((addressID) => this.fetchAddressByAddressID(addressID)),
      )
      .subscribe((address) => {
        this.hydrate(address);
        addressesStore.update(setProp('isLoading', false));
      });
  }
}

export const addressesService = new AddressesService();
