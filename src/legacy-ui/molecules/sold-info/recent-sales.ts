import { parseISO } from 'date-fns/parseISO';
import type { Registration } from '@/api-client/records/address';
import type { AddressModel } from '@/domain/domain-addresses/create-address';

type RecentSale = { address: AddressModel; date: string; amount: number };

const YEARS_BACK = 2;

/** What was sold this year or in the two before it, apart from the home that is shown. The newest sale comes first. */
export function recentSales(
  addresses: readonly AddressModel[],
  currentAddressID: string,
  year: number,
): RecentSale[] {
  return addresses
    .filter(({ addressID }) => addressID !== currentAddressID)
    .flatMap((address) => {
      const { date, amount = 0 }: Registration = address.registrations?.[0] ?? {};
      return date && parseISO(date).getFullYear() >= year - YEARS_BACK ? { address, date, amount } : [];
    })
    .sort((one, other) => parseISO(other.date).getTime() - parseISO(one.date).getTime());
}
