import {
  catchError,
  concatMap,
  debounceTime,
  defer,
  EMPTY,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  Subject,
  switchMap,
  tap,
} from 'rxjs';
import { addressesService } from '@/data-access/addresses/addresses-service';
import { pointsOfInterestService } from '@/data-access/points-of-interest/points-of-interest-service';
import {
  type PointOfInterest,
  pointsOfInterestStore,
} from '@/data-access/points-of-interest/points-of-interest-store';
import { searchService } from '@/data-access/search/search-service';
import { signedOut$ } from '@/data-access/user/user-session';
import { userStore } from '@/data-access/user/user-store';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { formatAddress } from '@/domain/shared-formatters/format-address';
import { toSearchedText } from '@/domain/shared-utils/to-searched-text';
import { travelTimesByPlace } from '@/domain/shared-utils/travel-times-by-place';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { fetchTravelTimes, type TravelPoint, type TravelType } from '@/platform/travel-times/travel-times';
import { checkSession } from '@/services/mobile-auth/check-session';
import { deleteEntities, setActiveId, setProp, setProps, upsertEntities } from '@/state/entity-store';
import { type NewPlace, type PoiState, poiStore } from './poi-store';

type Search = PoiState['editModal']['search'];

const SEARCH_DELAY_MS = 300;
const MAX_TRAVEL_TIME_SECONDS = 7200;

const NOT_FETCHED = { title: 'Fejl', message: 'Kunne ikke hente adresse' };
const NOT_ADDED = { title: 'Fejl', message: 'Kunne ikke gemme adresse' };
const NOT_DELETED = { title: 'Fejl', message: 'Kunne ikke slette adresse' };

/** The places that matter to the user, and how long it takes to get there from the home on screen. */
export class POIService {
  private readonly searchAgain$ = new Subject<void>();
  private readonly add$ = new Subject<NewPlace>();
  private readonly refetch$ = new Subject<void>();
  private readonly delete$ = new Subject<string>();
  private readonly calculate$ = new Subject<void>();

  constructor() {
    this.doCalculateTravelTimes();
    this.doSearchAddresses();
    this.doFetchAddressFromSlug();
    this.doAdd();
    this.doRefetch();
    this.doDelete();
    signedOut$.subscribe(() => poiStore.update(setProp('unsavedPlace', undefined)));
  }

  /** The address that travel times are calculated from. What is known of it already stays. */
  setAddress({ addressID, coordinates }: Pick<AddressModel, 'addressID' | 'coordinates'>): void {
    // People would miss them here.
    pointsOfInterestService.fetchMissingPois();
    if (!coordinates) return;
    console.log('[POIService][setAddress()] Setting address:', addressID);
    const address = { id: addressID, lat: coordinates.lat, lng: coordinates.lon };
    const times = poiStore.getEntity(addressID)?.times ?? {};
    poiStore.update(
      upsertEntities({ id: addressID, address, times }),
      setActiveId(addressID),
      setProp('hasFailed', false),
    );
  }

  calcTravelTime(): void {
    console.log('[POIService][calcTravelTime()] calculate..');
    this.calculate$.next();
  }

  /** For an address whose page is left for good. */
  resetTravelTimeCalculations(addressID: string): void {
    poiStore.update(deleteEntities(addressID));
  }

  setTravelType(travelType: TravelType): void {
    poiStore.update(setProp('travelType', travelType));
  }

  /** Begins anew each time, or with what was not kept the last time. */
  setModalOpen(open: boolean): void {
    const { unsavedPlace } = poiStore.value;
    const { name, addressID, address } = (open && unsavedPlace) || {};
    const search = { query: '', selectedAddressSlug: addressID, selectedAddress: address };
    poiStore.update(
      setProps({ editModal: { open, name, search }, unsavedPlace: open ? undefined : unsavedPlace }),
    );
  }

  /** For a touch beside the dialog, which may have been meant for the keyboard. */
  leaveModal(name: string): void {
    const { selectedAddressSlug: addressID, selectedAddress: address } = poiStore.value.editModal.search;
    this.setModalOpen(false);
    if (addressID) poiStore.update(setProp('unsavedPlace', { name, addressID, address }));
  }

  setQuery(query: string): void {
    this.updateSearch({ query });
  }

  /** After a search that failed. */
  searchAgain(): void {
    this.updateSearch({ lastSearched: undefined });
    this.searchAgain$.next();
  }

  setAddressSlug(selectedAddressSlug: string): void {
    toastsService.takeBackError(NOT_FETCHED);
    // An address that did not come can be picked again.
    this.updateSearch({ selectedAddressSlug: undefined, selectedAddress: undefined });
    this.updateSearch({ selectedAddressSlug });
  }

  /** Adds the address that has been picked, even while it is still on its way. */
  addPointOfInterest(name: string): void {
    const { selectedAddressSlug: addressID, selectedAddress: address } = poiStore.value.editModal.search;
    toastsService.takeBackError(NOT_ADDED);
    checkOwnSession();
    this.add$.next({ name, addressID, address });
  }

  deletePointOfInterest(userPointOfInterestID: string): void {
    toastsService.takeBackError(NOT_DELETED);
    checkOwnSession();
    this.delete$.next(userPointOfInterestID);
  }

  private updateSearch(changed: Partial<Search>) {
    poiStore.update(
      setProp('editModal', ({ search, ...modal }) => ({ ...modal, search: { ...search, ...changed } })),
    );
  }

  private doSearchAddresses() {
    const typed$ = poiStore.select(({ editModal }) => editModal.search.query);
    const again$ = this.searchAgain$.pipe(map(() => poiStore.value.editModal.search.query));
    merge(typed$.pipe(debounceTime(SEARCH_DELAY_MS)), again$)
      .pipe(switchMap((text) => this.search(text)))
      .subscribe((found) => this.updateSearch(found));
  }

  private search(text: string): Observable<Partial<Search>> {
    const searched = toSearchedText(text);
    if (!searched) return of({ suggestions: undefined, lastSearched: undefined });
    return searchService.searchAddressesByName(searched).pipe(
      map((suggestions) => ({ suggestions, lastSearched: { text, hasFailed: false } })),
      catchError((error) => {
        console.error('[POIService] Failed to search addresses by locations due to:', error);
        return of({ lastSearched: { text, hasFailed: true } });
      }),
    );
  }

  private doFetchAddressFromSlug() {
    poiStore
      .select(({ editModal }) => editModal.search.selectedAddressSlug)
      // Also without an id: an address that is still on its way belongs to a dialog that has been closed.
      .pipe(
        switchMap((addressID) => (addressID ? addressesService.fetchAddressByAddressID(addressID) : EMPTY)),
      )
      .subscribe((selectedAddress) => {
        this.updateSearch({ selectedAddress });
        if (!selectedAddress) toastsService.showError(NOT_FETCHED);
      });
  }

  private doAdd() {
    // One after another: a place that is given up halfway would be lost without a word.
    const added$ = this.add$.pipe(
      concatMap((place) => {
        poiStore.update(setProp('isAdding', true));
        return this.add(place).pipe(
          tap((isAdded) => {
            // People may have left the next one meanwhile.
            if (!isAdded) poiStore.update(setProp('unsavedPlace', place));
          }),
        );
      }),
    );
    added$.subscribe((isAdded) => {
      poiStore.update(setProp('isAdding', false));
      if (!isAdded) {
        toastsService.showError(NOT_ADDED);
        return;
      }
      toastsService.showSuccess({ title: 'Adresse er gemt', message: '' });
      this.refetch$.next();
      this.calculate$.next();
    });
  }

  private add({ name, addressID, address }: NewPlace): Observable<boolean> {
    const isOnItsWay = addressID && address === undefined;
    return (isOnItsWay ? addressesService.fetchAddressByAddressID(addressID) : of(address)).pipe(
      switchMap((found) => {
        if (!found?.coordinates) throw new Error('No coordinates or address found for address');
        return pointsOfInterestService.addPointOfInterest(toStoredName(name, found), found.coordinates);
      }),
      catchError((error) => {
        console.error('Error adding point of interest:', error);
        return of(false);
      }),
    );
  }

  private doRefetch() {
    this.refetch$
      .pipe(
        // Only this device knows the places of somebody who is not signed in.
        filter(() => !!userStore.value.user),
        switchMap(() =>
          pointsOfInterestService.getPois().pipe(
            catchError((error) => {
              console.warn('Failed to fetch points of interest due to:', error);
              return EMPTY;
            }),
          ),
        ),
      )
      .subscribe();
  }

  private doDelete() {
    this.delete$
      .pipe(mergeMap((placeID) => pointsOfInterestService.deletePointOfInterest(placeID)))
      .subscribe((isDeleted) => {
        if (isDeleted) toastsService.showSuccess({ title: 'Adresse er slettet', message: '' });
        else toastsService.showError(NOT_DELETED);
        // A place that the backend still has comes back.
        this.refetch$.next();
      });
  }

  private doCalculateTravelTimes() {
    this.calculate$.pipe(switchMap(() => this.calculate())).subscribe();
  }

  private calculate(): Observable<unknown> {
    const { entities, activeId, travelType } = poiStore.value;
    const address = activeId === undefined ? undefined : entities.get(activeId)?.address;
    const places = [...pointsOfInterestStore.value.entities.values()];
    if (!address?.lat || !address.lng || places.length === 0) {
      poiStore.update(setProp('loading', false));
      return EMPTY;
    }
    poiStore.update(setProp('loading', true));
    console.log('[POIService][doCalculateTravelTimes()] Calculating travel times for address:', address.id);
    const targets = places.map(toTravelPoint);
    return defer(() =>
      fetchTravelTimes({
        source: address,
        targets,
        travelType,
        maxTravelTimeSeconds: MAX_TRAVEL_TIME_SECONDS,
      }),
    ).pipe(
      map((results) =>
        travelTimesByPlace(
          targets.map(({ id }) => id),
          results,
        ),
      ),
      tap((times) => {
        // Its page may have been left meanwhile.
        const isShown = poiStore.hasEntity(address.id);
        poiStore.update(
          upsertEntities(isShown ? [{ id: address.id, travelType, times }] : []),
          setProps({ loading: false, hasFailed: false }),
        );
      }),
      catchError((error) => {
        console.error('[POIService][doCalculateTravelTimes()] Error calculating travel times', error);
        poiStore.update(setProps({ loading: false, hasFailed: true }));
        return EMPTY;
      }),
    );
  }
}

/** Nobody has to sign in for places. */
function checkOwnSession() {
  if (userStore.value.user) checkSession();
}

/** The bar parts the name from the address, so the name can't hold one. */
function toStoredName(name: string, address: AddressModel) {
  return `${name.replaceAll('|', '')}|${formatAddress(address)}`;
}

function toTravelPoint({ userPointOfInterestID = '', location }: PointOfInterest): TravelPoint {
  return { id: userPointOfInterestID, lat: location?.lat ?? 0, lng: location?.lon ?? 0 };
}

export const poiService = new POIService();
