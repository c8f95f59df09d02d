import { type Ref, useState } from 'react';
import type { MapHandle, Region } from '@/platform/map/map-view.types';
import { isAreaKnown$ } from '@/services/mobile-search/map-rest';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { Map as HomesMap } from '@/ui/ui-organisms/map/map';
import { DrawLayer } from './layers/draw-layer';
import { MyLocationLayer } from './layers/my-location-layer';
import { PinsLayer } from './layers/pins-layer';
import { TilesLayer } from './layers/tiles-layer';
import { startRegion } from './start-region';
import type { MapHandlers } from './use-map';

type ResultsMapViewProps = Omit<MapHandlers, 'handlePinClose'> & { ref: Ref<MapHandle> };

/** The map itself, with the homes that the search finds there. */
export function ResultsMapView({
  ref,
  handleLayout,
  handleMapReady,
  handleRegionChangeComplete,
  handlePress,
  handlePinPress,
  handleDraw,
  handleFinishDraw,
  handleTouchStart,
  handleTouchEnd,
}: ResultsMapViewProps) {
  const [initialRegion, setInitialRegion] = useState<Region>();
  // Otherwise people would see the whole country for a moment.
  const isAreaKnown = useStored(isAreaKnown$);
  if (!initialRegion && isAreaKnown) setInitialRegion(startRegion());
  const mapType = useStored(mobileSearchQuery.ui.mapType$);
  const isDrawing = useStored(mobileSearchQuery.ui.isMapDrawing$);
  if (!initialRegion) return null;

  return (
    <HomesMap
      ref={ref}
      initialRegion={initialRegion}
      mapType={mapType}
      scrollEnabled={!isDrawing}
      onLayout={handleLayout}
      onMapReady={handleMapReady}
      onRegionChangeComplete={handleRegionChangeComplete}
      onPress={handlePress}
      onTouchStart={handleTouchStart}
      onPanDrag={isDrawing ? handleDraw : undefined}
      onTouchEnd={isDrawing ? handleFinishDraw : handleTouchEnd}
    >
      <MyLocationLayer />
      <TilesLayer />
      <PinsLayer onPinPress={handlePinPress} />
      <DrawLayer />
    </HomesMap>
  );
}
