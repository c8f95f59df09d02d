import { catchError, map, type Observable, of, Subject, switchMap } from 'rxjs';
import { type AddressType, MortgageSource } from '@/api-client/enums';
import type { Bank } from '@/api-client/records/bank';
import { createMiscellaneousApi } from '@/api-client/setup/factories';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { setEntities, setProp, setProps } from '@/state/entity-store';
import { calculateMortgageStore, type MortgageTab } from './calculate-mortgage-store';

export class CalculateMortgageService {
  private readonly api = createMiscellaneousApi();
  private readonly fetchBanks$ = new Subject<AddressType>();

  constructor() {
    this.doFetchBanks();
  }

  setActiveTab(tab: MortgageTab): void {
    calculateMortgageStore.update(setProp('activeTab', tab));
  }

  /** Banks that are asked for later take the place of those that are still on their way. */
  fetchCalculateMortgageBanks(addressType: AddressType): void {
    this.fetchBanks$.next(addressType);
  }

  private doFetchBanks() {
    this.fetchBanks$
      .pipe(
        switchMap((addressType) => {
          calculateMortgageStore.update(setProps({ isLoading: true, error: undefined }));
          return this.fetch(addressType);
        }),
      )
      .subscribe((banks) => calculateMortgageStore.update(setProp('isLoading', false), setEntities(banks)));
  }

  private fetch(addressType: AddressType): Observable<readonly Bank[]> {
    const mortgageSource = MortgageSource.AppPresentationPage;
    return sentRequestBody(this.api.calculateMortgageBanks({ addressType, mortgageSource })).pipe(
      map((banks) => (Array.isArray(banks) ? banks.filter(isOffer) : [])),
      catchError((error) => {
        console.warn('Error fetching banks', error);
        calculateMortgageStore.update(setProps({ isLoading: false, error }));
        return of([]);
      }),
    );
  }
}

/** Nobody can be sent to a bank without a name, nor told what they have to pay at one without a rate. */
function isOffer({ name, downPaymentRate }: Partial<Bank>) {
  return name !== undefined && downPaymentRate !== undefined;
}

export const calculateMortgageService = new CalculateMortgageService();
