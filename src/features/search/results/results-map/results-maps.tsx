import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { MapDrawWidgets } from './controls/map-draw-widgets';
import { MapFloatingButtons } from './controls/map-floating-buttons';
import { MapInfoWidgets } from './controls/map-info-widgets';
import { MapLoader } from './map-loader';
import { MapPinDetailCarousel } from './pin-details/map-pin-detail-carousel';
import { ResultsMapView } from './results-map-view';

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
  return <MapFrame />;
}

/** Homes that come soon have no place yet. */
export const RESULTS_MAPS: { [scope in SearchFiltersScope]?: ComponentType } = {
  on_market: ResultsMap,
  rent: RentalResultsMap,
  sold: SoldResultsMap,
};

function MapFrame({ children }: { children?: ReactNode }) {
  return (
    <View style={resultStyles.mapContainer}>
      <ResultsMapView />
      <MapLoader />
      <MapPinDetailCarousel />
      <MapFloatingButtons />
      <MapDrawWidgets />
      {children}
    </View>
  );
}

const resultStyles = StyleSheet.create({
  mapContainer: { flex: 2, position: 'relative', overflow: 'hidden' },
});
