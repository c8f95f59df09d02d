import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { MapPinDetail } from '@/services/mobile-search/mobile-search-state';

export function isCase(pin: MapPinDetail): pin is CaseModel & { id: string } {
  return 'caseID' in pin;
}

export function isAddress(pin: MapPinDetail): pin is AddressModel & { id: string } {
  return 'addressID' in pin;
}
