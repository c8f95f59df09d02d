import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { MapPinDetail } from '@/services/mobile-search/mobile-search-state';

export type PinnedHome = (CaseModel | AddressModel) & { id: string };

/** Of a home that could not be had there is only its id. */
export function isPinnedHome(pin: MapPinDetail): pin is PinnedHome {
  return isOnMarket(pin) || 'addressID' in pin;
}

/** Homes that were sold are only looked at here. */
export function isOnMarket(pin: MapPinDetail): boolean {
  return 'caseID' in pin;
}
