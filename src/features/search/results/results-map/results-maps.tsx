import { type ComponentType, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import type { MapHandle } from '@/platform/map/map-view.types';
import { MapDrawWidgets } from './controls/map-draw-widgets';
import { MapFloatingButtons } from './controls/map-floating-buttons';
import { MapInfoWidgets, MapSoldNote } from './controls/map-info-widgets';
import { MapLoader } from './map-loader';
import { MapPinDetailCarousel } from './pin-details/map-pin-detail-carousel';
import { ResultsMapView } from './results-map-view';
import { useMap } from './use-map';

/** Homes for sale. */
export function ResultsMap() {
  return (
    <MapFrame>
      <MapInfoWidgets />
    </MapFrame>
  );
}

function RentalResultsMap() {
  return <MapFrame />;
}

function SoldResultsMap() {
  return (
    <MapFrame>
      <MapSoldNote />
    </MapFrame>
  );
}

/** Homes that come soon have no place yet. */
export const RESULTS_MAPS: { [scope in SearchFiltersScope]?: ComponentType } = {
  on_market: ResultsMap,
  rent: RentalResultsMap,
  sold: SoldResultsMap,
};

function MapFrame({ children }: { children?: ReactNode }) {
  const map = useRef<MapHandle>(null);
  const { handlePinClose, ...handlers } = useMap(map);
  return (
    <View style={resultStyles.mapContainer}>
      <ResultsMapView ref={map} {...handlers} />
      <MapLoader />
      <MapPinDetailCarousel onClose={handlePinClose} />
      <MapFloatingButtons />
      <MapDrawWidgets />
      {children}
    </View>
  );
}

const resultStyles = StyleSheet.create({
  mapContainer: { flex: 2, position: 'relative', overflow: 'hidden' },
});
