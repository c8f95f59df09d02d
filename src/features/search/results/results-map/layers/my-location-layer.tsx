import { MapMarker } from '@/platform/map/map-layers';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { MyLocationDot } from '@/ui/ui-atoms/my-location-dot/my-location-dot';

const MIDDLE = { x: 0.5, y: 0.5 };

/** Marks the middle of a search around a place. */
export function MyLocationLayer() {
  const radius = useStored(mobileSearchQuery.radiusFilter$);
  if (!radius?.centerPoint) return null;
  return (
    <MapMarker coordinate={radius.centerPoint} anchor={MIDDLE} label="Din lokation">
      <MyLocationDot />
    </MapMarker>
  );
}
