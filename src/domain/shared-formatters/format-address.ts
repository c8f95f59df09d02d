import type { PostalAddress } from '@/api-client/records/address';

type AddressParts = Pick<
  PostalAddress,
  'roadName' | 'houseNumber' | 'floor' | 'door' | 'cityName' | 'placeName'
> & {
  zipCode?: number | string;
};

const FLOOR_NAMES: Readonly<Record<string, string>> = { '-1': 'kl.', '0': 'st.' };

/** "Skolevej 12, 2. tv., 8000 Aarhus C" */
export function formatAddress(address: AddressParts): string {
  return joinLines([formatAddressNoCity(address), zipCodeAndCity(address)]);
}

/** "Skolevej 12, 2. tv." */
export function formatAddressNoCity(address: AddressParts): string {
  return roadAndNumber(address) + formatFloorAndDoor(address.floor, address.door);
}

/** The home's own line and the line of its town; no line at all without an address. */
export function formatAddressMultiLine(address: AddressParts | null | undefined): string[] {
  if (!address) return [];
  return [
    joinLines([roadAndNumber(address), formatFloorAndDoor(address.floor, address.door, '')]),
    joinLines([address.placeName, zipCodeAndCity(address)]),
  ];
}

export function formatFloorAndDoor(floor?: string | null, door?: string | null, prefix = ', '): string {
  const parts = [floor && (FLOOR_NAMES[floor] ?? `${floor}.`), door && `${door}.`].filter(Boolean);
  return parts.length > 0 ? prefix + parts.join(' ') : '';
}

function roadAndNumber({ roadName, houseNumber }: AddressParts) {
  return (roadName ?? '') + (houseNumber ? ` ${houseNumber}` : '');
}

function zipCodeAndCity({ zipCode, cityName }: AddressParts) {
  return [zipCode, cityName].filter(Boolean).join(' ');
}

function joinLines(lines: (string | undefined)[]) {
  return lines.filter(Boolean).join(', ');
}
