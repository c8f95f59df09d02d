import { StyleSheet } from 'react-native';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useStored } from '@/state/use-stored';
import { MapButton } from '@/ui/ui-atoms/map-button/map-button';
import { SPACING } from '@/ui-assets/spacing';
import { RESULTS_MAPS } from '../results-map/results-maps';
import { chooseResultsViews } from '../results-screen/choose-results-views';

/** Hovers over the results and turns the list into the map and back. */
export function ResultsViewToggler() {
  const scope = useStored(mobileSearchQuery.scope$);
  const view = useStored(mobileSearchQuery.view$);
  const selectedPinIds = useStored(mobileSearchQuery.selectedMapPinIds$);
  if (!RESULTS_MAPS[scope]) return null;
  const shown = chooseResultsViews(scope, view);
  if (shown.list && shown.map) return null;
  // Makes room for the homes of a chosen pin.
  if (selectedPinIds.length > 0) return null;

  const target = shown.map ? 'list' : 'map';
  return (
    <MapButton
      variant="primary"
      icon={target === 'map' ? 'ViewOnMap' : 'ViewOnList'}
      label={target === 'map' ? 'Se kort' : 'Se liste'}
      style={styles.button}
      onPress={() => mobileSearchService.updateFilters({ view: target })}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', bottom: SPACING.lg, alignSelf: 'center' },
});
