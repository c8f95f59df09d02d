import { defer, type Observable, of, skip, take, timeout } from 'rxjs';
import { DisplayOn } from '@/api-client/enums';
import type { PromotionRecord } from '@/api-client/records/promotion';
import { promotionsQuery } from '@/data-access/promotions/promotions-query';
import { promotionsService } from '@/data-access/promotions/promotions-service';
import { promotionsStore } from '@/data-access/promotions/promotions-store';
import type { AddressModel } from '@/domain/domain-addresses/create-address';

const MOST_PROMOTIONS = 2;
/** The page keeps their room free for no longer than this. */
const LONGEST_WAIT_MS = 10_000;

/**
 * Asks for the promotions that suit an address, and gives them once: what later pages ask for is theirs alone. Where
 * none arrive in time, the page does without.
 */
export function promotionsForAddress(address: AddressModel): Observable<readonly PromotionRecord[]> {
  return defer(() => {
    const { case: home, registrations, addressType, municipality, energyLabel } = address;
    const displayOn = home ? DisplayOn.PropertyDetailPage : DisplayOn.OffMarketPropertyDetailPage;
    promotionsService.updateParams({
      limit: MOST_PROMOTIONS,
      displayOn,
      price: home?.priceCash ?? registrations?.[0]?.amount,
      addressType: home?.addressType ?? addressType,
      municipalityCode: municipality?.municipalityCode,
      energyLabel: home?.energyLabel ?? energyLabel?.toUpperCase(),
    });
    const { params, promotionsParams } = promotionsStore.value;
    // Unless they suit this address as well, the held ones belong to the page that was open before.
    const suitsToo =
      params && promotionsParams && promotionsService.promotionsParamsComparator(params, promotionsParams);
    return promotionsQuery
      .selectByDisplayOn(displayOn)
      .pipe(skip(suitsToo ? 0 : 1), take(1), timeout({ first: LONGEST_WAIT_MS, with: () => of([]) }));
  });
}
