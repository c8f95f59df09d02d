import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { Registration } from '@/api-client/records/address';
import type { AddressModel } from '@/domain/domain-addresses/create-address';

export type LatestSale = { address: AddressModel; registration: Registration; date: string };

/** Only the newest registration counts, also where one without a date hides an older one that has it. */
export function latestSales(addresses: readonly AddressModel[]): LatestSale[] {
  return addresses.flatMap((address) => {
    const registration = address.registrations?.[0];
    const date = registration?.date;
    return registration && date && isValid(parseISO(date)) ? [{ address, registration, date }] : [];
  });
}
