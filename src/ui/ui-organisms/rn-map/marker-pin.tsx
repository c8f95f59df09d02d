import type { AddressType } from '@/api-client/enums';
import { MapMarker } from '@/platform/map/map-layers';
import type { MapMarkerProps } from '@/platform/map/map-view.types';
import { MapPin } from '@/ui/ui-atoms/map-pin/map-pin';

type MarkerPinProps = Omit<MapMarkerProps, 'children'> & {
  selected?: boolean;
  /** How many homes it stands for. */
  count?: number;
  price?: number;
  addressType?: AddressType;
};

export function MarkerPin({ selected, count = 1, price = 0, addressType, ...marker }: MarkerPinProps) {
  return (
    <MapMarker {...marker}>
      {/* The marker may be a picture of the pin, which only a new pin changes. */}
      <MapPin
        key={String(selected)}
        selected={selected}
        propertiesCount={count}
        price={price}
        addressType={addressType}
      />
    </MapMarker>
  );
}
