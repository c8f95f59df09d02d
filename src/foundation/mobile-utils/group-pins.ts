import type { GisPoint } from '@/api-client/records/gis-point';
import type { MapPinRecord } from '@/data-access/search/map-store';

type PlacedPin = MapPinRecord & { coordinates: GisPoint };

/** Homes at the very same place, such as the flats of one house. One marker stands for all of them. */
export type PinGroup = readonly [PlacedPin, ...PlacedPin[]];

/** In the order in which the places first occur. A home without a place can't be on a map. */
export function groupPins(pins: readonly MapPinRecord[]): PinGroup[] {
  const groups = new Map<string, [PlacedPin, ...PlacedPin[]]>();
  for (const pin of pins) {
    if (!isPlaced(pin)) continue;
    const place = `${pin.coordinates.lat}:${pin.coordinates.lon}`;
    const group = groups.get(place);
    if (group) group.push(pin);
    else groups.set(place, [pin]);
  }
  return [...groups.values()];
}

function isPlaced(pin: MapPinRecord): pin is PlacedPin {
  return Boolean(pin.coordinates);
}
