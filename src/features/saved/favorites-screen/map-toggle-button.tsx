import { StyleSheet } from 'react-native';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useStored } from '@/state/use-stored';
import { MapButton } from '@/ui/ui-atoms/map-button/map-button';
import { SPACING } from '@/ui-assets/spacing';
import { favoritesScreenService } from './favorites-screen-service';

/** Turns the list of saved homes into a map, and back. */
export function MapToggleButton() {
  const activeTab = useStored(favoritesScreenService.activeTab$);
  const hasHomes = useStored(mobileFavoritesQuery.ui.showMapButton$);
  const isMapShown = useStored(mobileFavoritesQuery.ui.showMap$);
  const selectedIds = useStored(mobileFavoritesQuery.map.selectedMapPinIds$);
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
