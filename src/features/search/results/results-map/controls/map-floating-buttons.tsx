import { StyleSheet } from 'react-native';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import { MapButton } from '@/ui/ui-atoms/map-button/map-button';
import { Spinner } from '@/ui/ui-atoms/spinner/spinner';
import { MapMenu } from '@/ui/ui-molecules/map-menu/map-menu';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { useUserLocation } from '../use-user-location';
import { useIsUnsavedDrawing } from './use-is-unsaved-drawing';

/** What can be done with the map. Steps aside for chosen homes and for drawings. */
export function MapFloatingButtons() {
  const mapType = useStored(mobileSearchQuery.ui.mapType$);
  const isOpen = useStored(mobileSearchQuery.ui.isMapMenuOpen$);
  const isMapDrawing = useStored(mobileSearchQuery.ui.isMapDrawing$);
  const selectedIds = useStored(mobileSearchQuery.selectedMapPinIds$);
  const isUnsavedDrawing = useIsUnsavedDrawing();
  const { isLocationLoading, handleLocation } = useUserLocation();
  const isHidden = selectedIds.length > 0 || isMapDrawing || isUnsavedDrawing;
  useClosedByBack(isOpen && !isHidden, closeMenu);
  if (isHidden) return null;

  const isStandard = mapType === 'standard';
  return (
    <>
      <MapMenu open={isOpen} style={styles.menu} onToggle={() => mobileSearchService.toggleMapMenu()}>
        <MapButton
          icon="Draw"
          label="Tegn"
          style={styles.button}
          onPress={() => mobileSearchService.startMapDraw()}
        />
        <MapButton
          icon={isStandard ? 'Satellite' : 'Map'}
          label={isStandard ? 'Satellit' : 'Kort'}
          style={styles.button}
          onPress={changeMapType}
        />
        <MapButton icon="Position" label="Tæt på" style={styles.button} onPress={handleLocation} />
      </MapMenu>
      {isLocationLoading && (
        <Spinner aria-label="Finder din lokation" color={COLORS.content.primary} style={styles.indicator} />
      )}
    </>
  );
}

function closeMenu() {
  mobileSearchService.updateUI({ isMapMenuOpen: false });
}

function changeMapType() {
  closeMenu();
  mobileSearchService.toggleMapType();
}

const styles = StyleSheet.create({
  menu: { position: 'absolute', top: SPACING.lg, right: SPACING.lg },
  button: { alignSelf: 'flex-end' },
  indicator: { position: 'absolute', top: SPACING.lg, alignSelf: 'center' },
});
