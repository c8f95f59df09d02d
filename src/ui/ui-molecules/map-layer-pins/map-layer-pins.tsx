import { memo } from 'react';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import { MarkerPin } from '../marker-pin/marker-pin';
import { pinName, pinPrice } from './pin-texts';

type MapLayerPinsProps = {
  pins: readonly PinGroup[];
  /** The first home of the chosen group. */
  activePinId?: string;
  scope?: SearchFiltersScope;
  onPinPress: (group: PinGroup) => void;
};

/** Belongs inside a map. */
export function MapLayerPins({ pins, activePinId, scope, onPinPress }: MapLayerPinsProps) {
  return pins.map((group) => (
    <GroupPin
      key={group[0].id}
      group={group}
      isActive={group[0].id === activePinId}
      scope={scope}
      onPress={onPinPress}
    />
  ));
}

export default MapLayerPins;

type GroupPinProps = {
  group: PinGroup;
  isActive: boolean;
  scope?: SearchFiltersScope;
  onPress: (group: PinGroup) => void;
};

// Every search gives new records of the same homes. A pin is drawn anew only when it is to look different.
const GroupPin = memo(function GroupPin({ group, isActive, scope, onPress }: GroupPinProps) {
  const [{ coordinates, addressType }] = group;
  return (
    <MarkerPin
      coordinate={{ latitude: coordinates.lat, longitude: coordinates.lon }}
      count={group.length}
      addressType={addressType}
      selected={isActive}
      price={pinPrice(group, scope)}
      zIndex={isActive ? 1 : 0}
      label={pinName(group, scope)}
      onPress={() => onPress(group)}
    />
  );
}, isSameGroupPin);

function isSameGroupPin(before: GroupPinProps, after: GroupPinProps) {
  return (
    before.isActive === after.isActive &&
    before.scope === after.scope &&
    before.onPress === after.onPress &&
    isSameGroup(before.group, after.group, after.scope)
  );
}

function isSameGroup(before: PinGroup, after: PinGroup, scope?: SearchFiltersScope) {
  return (
    before.length === after.length &&
    before.every(({ id, coordinates }, position) => {
      const home = after[position];
      return (
        id === home?.id &&
        coordinates.lat === home.coordinates.lat &&
        coordinates.lon === home.coordinates.lon
      );
    }) &&
    pinName(before, scope) === pinName(after, scope)
  );
}
