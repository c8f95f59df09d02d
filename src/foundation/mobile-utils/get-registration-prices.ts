import type { Registration } from '@/api-client/records/address';

/** What an address was last sold for. The registrations stand with the newest first. */
export function getRegistrationPrices(registrations?: readonly Registration[] | null) {
  const latest = registrations?.[0];
  return { price: latest?.amount, perAreaPrice: latest?.perAreaPrice };
}
