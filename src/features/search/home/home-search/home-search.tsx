import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { useStored } from '@/state/use-stored';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { SearchInput } from '@/ui/ui-molecules/search-input/search-input';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { SearchPopover } from './search-popover';
import { SearchScopeTabs } from './search-scope-tabs';

/** Leads to the search by name and to the map. */
export function HomeSearch() {
  const { navigate } = useNavigation();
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
          <SearchField />
        </SearchPopover>
        <IconButton aria-label="Søg på kort" width={56} height={56} style={styles.map} onPress={openMap}>
          <Icon name="ViewOnMap" size="md" style={styles.mapIcon} />
        </IconButton>
      </View>
    </View>
  );
}

/** Follows the chosen places by itself, while its neighbours stay as they are. */
function SearchField() {
  const { navigate } = useNavigation();
  const openSearch = () => {
    mobileSearchService.updateUI({ filtersOpener: 'other' });
    navigate('Search');
  };
  return <SearchInput tags={useStored(mobileSearchQuery.tags$)} onFocusOverwrite={openSearch} />;
}

const styles = StyleSheet.create({
  column: { gap: SPACING.lg },
  logo: { alignSelf: 'center', width: 148, height: 32 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  map: { borderWidth: 1, borderColor: COLORS.bg.page },
  mapIcon: { color: COLORS.content.primary },
});
