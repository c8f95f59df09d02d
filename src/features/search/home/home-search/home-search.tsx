import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { useObservable } from '@/state/use-observable';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { SearchInput } from '@/ui/ui-molecules/search-input/search-input';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { SearchPopover } from './search-popover';
import { SearchScopeTabs } from './search-scope-tabs';

const NO_TAGS: readonly SearchTag[] = [];

/** Leads to the search by name and to the map. */
export function HomeSearch() {
  const { navigate } = useNavigation();
  const [tags] = useObservable(mobileSearchQuery.tags$, NO_TAGS);

  const openSearch = () => {
    mobileSearchService.updateUI({ filtersOpener: 'other' });
    navigate('Search');
  };
  const openMap = () => {
    mobileSearchService.resetMap();
    mobileSearchService.updateFilters({ view: 'map' });
    navigate('SearchResults');
    userSearchesService.store();
  };
  return (
    <View style={styles.column}>
      <View accessible role="heading" aria-level={1} aria-label="Kalvora">
        <Icon name="Kalvora" size="custom" style={styles.logo} />
      </View>
      <SearchScopeTabs />
      <View style={styles.row}>
        <SearchPopover>
          <SearchInput tags={tags} onFocusOverwrite={openSearch} />
        </SearchPopover>
        <IconButton aria-label="Søg på kort" width={56} height={56} style={styles.map} onPress={openMap}>
          <Icon name="ViewOnMap" size="md" style={styles.mapIcon} />
        </IconButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: SPACING.lg },
  logo: { alignSelf: 'center', width: 148, height: 32 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  map: { borderWidth: 1, borderColor: COLORS.bg.page },
  mapIcon: { color: COLORS.content.primary },
});
