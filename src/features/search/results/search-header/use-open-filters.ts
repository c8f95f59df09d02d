import { useNavigation } from '@react-navigation/native';
import type { ScreenProps } from '@/foundation/routes';
import { hasScreen } from '@/foundation/screens-to-come';
import { mobileSearchService } from '../../mobile-search/mobile-search-service';
import { HAS_FILTER_SHEET } from '../slots/filter-sheet';

/** The filters are a sheet of the search screen. When it closes, the results are back. */
export function useOpenFilters(): (() => void) | undefined {
  const navigation = useNavigation<ScreenProps<'SearchResults'>['navigation']>();
  if (!HAS_FILTER_SHEET || !hasScreen('Search')) return undefined;
  return () => {
    mobileSearchService.updateUI({ showFilters: true, filtersOpener: 'other' });
    navigation.push('Search');
  };
}
