import { MapCircle, MapMarker } from '@/platform/map/map-layers';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { MyLocationDot } from '@/ui/ui-atoms/my-location-dot/my-location-dot';
import { COLORS } from '@/ui-assets/colors';

const MIDDLE = { x: 0.5, y: 0.5 };

/** Marks the middle of a search around a place, and how far it reaches. */
export function MyLocationLayer() {
  const circle = useStored(mobileSearchQuery.radiusFilter$);
  if (!circle?.centerPoint) return null;
  const { centerPoint, radius } = circle;
  return (
    <>
      {/* Homes beyond it would seem not to exist. */}
      <MapCircle
        center={centerPoint}
        radiusMeters={radius}
        strokeWidth={2}
        strokeColor={COLORS.bg.position}
        fillColor="transparent"
      />
      <MapMarker coordinate={centerPoint} anchor={MIDDLE} label="Din lokation">
        <MyLocationDot />
      </MapMarker>
    </>
  );
}
