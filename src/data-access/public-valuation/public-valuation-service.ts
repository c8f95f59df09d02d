import { filter, firstValueFrom, mergeMap, type Observable, Subject, take } from 'rxjs';
import { AddressType } from '@/api-client/enums';
import { askAgain } from '@/data-access/utils/ask-again';
import { sentRequest } from '@/data-access/utils/sent-request';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { httpClient } from '@/platform/http/http-client';
import { settings } from '@/settings';
import { setActiveId, setProp, upsertEntities } from '@/state/entity-store';
import { toPublicValuationData, type ValuationAnswer } from './public-valuation-data';
import { publicValuationQuery } from './public-valuation-query';
import { type PublicValuation, publicValuationStore } from './public-valuation-store';

/** Plots and cooperative homes have no valuation of their own. */
export const WITHOUT_VALUATION: readonly (AddressType | undefined)[] = [
  AddressType.HolidayPlot,
  AddressType.FullYearPlot,
  AddressType.Cooperative,
];

/** Asks an outside service for the public valuation of an address, until that has answered once. */
export class PublicValuationService {
  readonly toPublicValuationData = toPublicValuationData;

  private readonly load$ = new Subject<AddressModel | null | undefined>();
  private readonly inFlight = new Set<string>();
  /** Addresses that count as having none only until they are asked for again. */
  private readonly unanswered = new Set<string>();

  constructor() {
    this.doLoad();
  }

  /** Loads side by side; the valuation that arrives last becomes the active one. */
  load(address?: AddressModel | null): void {
    this.load$.next(address);
  }

  /** Ends without a value when the address turns out to have no valuation; the store then says so. */
  fetchValuationData(address: AddressModel): Observable<PublicValuation | undefined> {
    const { addressID } = address;
    const isHeld = publicValuationQuery.hasEntity(addressID) && !this.unanswered.has(addressID);
    if (isHeld || this.inFlight.has(addressID)) return publicValuationQuery.selectEntity(addressID);

    this.unanswered.delete(addressID);
    this.inFlight.add(addressID);
    const valuation = this.lookUp(address).finally(() => this.inFlight.delete(addressID));
    return sentRequest(valuation).pipe(filter((found) => found !== undefined));
  }

  isAddressTypeSupported(address: AddressModel): boolean {
    const isSupported = !WITHOUT_VALUATION.includes(address.case?.addressType ?? address.addressType);
    if (!isSupported) this.storeAsMissing(address);
    return isSupported;
  }

  private async lookUp(address: AddressModel): Promise<PublicValuation | undefined> {
    const { addressID, municipality, bfeNumbers, propertyNumber } = address;
    const propertyKey = bfeNumbers?.length ? bfeNumbers[0] : propertyNumber;
    if (!propertyKey || !municipality) {
      this.storeAsMissing(address);
      return undefined;
    }
    try {
      const url =
        `${settings.valuationOrigin}/api/vurdering?token=${settings.valuationToken}` +
        `&kommunekode=eq.0${municipality.municipalityCode}&bfenummer=eq.${propertyKey}`;
      const answer$ = askAgain(() => sentRequest(httpClient.get<ValuationAnswer[] | undefined>(url)));
      const { data } = await firstValueFrom(answer$);
      const answer = Array.isArray(data) ? data[0] : undefined;
      return { addressID, missingValuation: !answer, valuationData: toPublicValuationData(answer) };
    } catch (error) {
      console.error('Failed to fetch address valuation data from SEPTIMA due to:', error);
      this.unanswered.add(addressID);
      this.storeAsMissing(address);
      return undefined;
    }
  }

  private storeAsMissing({ addressID }: AddressModel) {
    this.activate({ addressID, missingValuation: true });
  }

  private activate(valuation: PublicValuation) {
    publicValuationStore.update(
      upsertEntities(valuation),
      setActiveId(valuation.addressID),
      setProp('isLoading', false),
    );
  }

  private doLoad() {
    this.load$
      .pipe(
        filter((address) => !!address),
        filter((address) => this.isAddressTypeSupported(address) && !this.inFlight.has(address.addressID)),
        mergeMap((address) => {
          publicValuationStore.update(setProp('isLoading', true));
          return this.fetchValuationData(address).pipe(take(1));
        }),
      )
      .subscribe((valuation) => {
        if (valuation) this.activate(valuation);
      });
  }
}

export const publicValuationService = new PublicValuationService();
