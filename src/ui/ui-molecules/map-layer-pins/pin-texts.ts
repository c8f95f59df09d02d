import type { Address, PostalAddress } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import { isForRent } from '@/domain/domain-cases/is-for-rent';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { formatAddressNoCity } from '@/domain/shared-formatters/format-address';
import { formatMapPinLabel } from '@/domain/shared-formatters/format-map-pin-label';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import { caseTypeName } from '../case-list-card/case-facts';

type PinnedHome = Pick<Partial<Case>, 'distinction' | 'priceCash' | 'monthlyExpense'> &
  Pick<Address, 'lastRegistrationPrice' | 'registrations'>;

/** What the pin of these homes shows: the rent, the price, or what a home was last sold for. */
export function pinPrice([home]: PinGroup, scope?: SearchFiltersScope): number {
  const { monthlyExpense, priceCash, registrations }: PinnedHome = home;
  const { lastRegistrationPrice = registrations?.[0]?.amount }: PinnedHome = home;
  return (isLet(home, scope) ? monthlyExpense : priceCash) ?? lastRegistrationPrice ?? 0;
}

/** What a screen reader says, beginning with what there is to see: "2,5 mio., Villa, Skolevej 12". */
export function pinName(group: PinGroup, scope?: SearchFiltersScope): string {
  const [home] = group;
  const { roadName, houseNumber, floor, door }: PostalAddress =
    'address' in home && home.address ? home.address : (home as PostalAddress);
  const house = { roadName, houseNumber };
  const isOne = group.length === 1;
  return [
    formatMapPinLabel({ amount: pinPrice(group, scope), count: group.length }),
    isOne && caseTypeName(home, isLet(home, scope)),
    formatAddressNoCity(isOne ? { ...house, floor, door } : house),
  ]
    .filter(Boolean)
    .join(', ');
}

/** Saved homes for sale and for rent share a map that belongs to neither. */
function isLet(home: PinnedHome, scope?: SearchFiltersScope) {
  return scope === 'rent' || isForRent(home);
}
