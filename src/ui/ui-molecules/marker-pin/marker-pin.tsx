import type { AddressType } from '@/api-client/enums';
import { MapMarker } from '@/platform/map/map-layers';
import type { MapMarkerProps } from '@/platform/map/map-view.types';
import { MapPin } from '@/ui/ui-atoms/map-pin/map-pin';

type MarkerPinProps = Omit<MapMarkerProps, 'look' | 'children'> & {
  selected?: boolean;
  /** How many homes it stands for. */
  count?: number;
  price?: number;
  addressType?: AddressType;
};

/** Stands on the map with the tip of its pin. */
export function MarkerPin({ selected, count = 1, price = 0, addressType, ...marker }: MarkerPinProps) {
  const pin = { selected, propertiesCount: count, price, addressType };
  return (
    <MapMarker {...marker} look={JSON.stringify(pin)}>
      <MapPin {...pin} />
    </MapMarker>
  );
}
