import { StyleSheet } from 'react-native';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useObservable } from '@/state/use-observable';
import { MapButton } from '@/ui/ui-atoms/map-button/map-button';
import { SPACING } from '@/ui-assets/spacing';
import { favoritesScreenService } from './favorites-screen-service';

const NO_IDS: readonly string[] = [];

/** Turns the list of saved homes into a map, and back. */
export function MapToggleButton() {
  const [activeTab] = useObservable(favoritesScreenService.activeTab$);
  const [hasHomes] = useObservable(mobileFavoritesQuery.ui.showMapButton$, false);
  const [isMapShown] = useObservable(mobileFavoritesQuery.ui.showMap$, false);
  const [selectedIds] = useObservable(mobileFavoritesQuery.map.selectedMapPinIds$, NO_IDS);
  if (activeTab !== 'addresses' || !hasHomes || selectedIds.length > 0) return null;
  return (
    <MapButton
      variant="primary"
      icon={isMapShown ? 'ViewOnList' : 'ViewOnMap'}
      label={isMapShown ? 'Se liste' : 'Se kort'}
      style={styles.button}
      onPress={() => mobileFavoritesService.toggleMapView()}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', bottom: SPACING.lg, alignSelf: 'center' },
});
