import { StyleSheet, View } from 'react-native';
import { LOCATION_FIELDS } from '@/domain/shared-utils/tagged-fields';
import { navigate } from '@/foundation/mobile-app-state/navigation-ref';
import { keyboard } from '@/platform/keyboard/keyboard';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import type { MobileSearchUI } from '@/services/mobile-search/mobile-search-state';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { useStored } from '@/state/use-stored';
import { FilteringSheet } from '@/ui/ui-organisms/filtering-modal/filtering-sheet';
import { SPACING } from '@/ui-assets/spacing';
import { FiltersList } from './filters-list';
import { ShowResults } from './show-results';

type FilterModalProps = {
  opener: MobileSearchUI['filtersOpener'];
  /** For people who don't go on to the results. */
  onClose?: () => void;
};

/** The sheet of filters over the screen that it was opened from. Each change counts at once. */
export function FilterModal({ opener, onClose }: FilterModalProps) {
  const isOpen = useStored(mobileSearchQuery.ui.showFilters$);
  const openedFrom = useStored(mobileSearchQuery.ui.filtersOpener$);
  return (
    <FilteringSheet
      isVisible={isOpen && openedFrom === opener}
      mainAction={<ShowResults onPress={showResults} />}
      onClose={() => {
        close();
        onClose?.();
      }}
      onReset={reset}
    >
      <FiltersList />
      <View style={styles.roomForTrouble} />
    </FilteringSheet>
  );
}

function close() {
  // What was typed last counts too.
  keyboard.dismiss();
  mobileSearchService.updateUI({ showFilters: false });
}

function showResults() {
  close();
  navigate('SearchResults');
  userSearchesService.store();
}

/** The chosen places stay, and whoever filters a map goes on with the map. */
function reset() {
  const { filters } = mobileSearchStore.value;
  const places = Object.fromEntries(LOCATION_FIELDS.map((field) => [field, filters[field]]));
  mobileSearchService.resetFilters(filters.scope, { ...places, view: filters.view });
}

const styles = StyleSheet.create({
  /** The bar below grows by a line when no homes are left, and would cover the slider that has led to it. */
  roomForTrouble: { height: SPACING.lg },
});
