/*
 * Lays out the start of a search: a heading, tabs for homes on sale or sold, and a search bar. The
 * component keeps no state of its own: values come in as props and choices go out through
 * callbacks, so the search itself lives with the caller. On a tablet a map link and
 * `SearchTabletExtension` are added; on a phone the search bar gets the map action and opens the
 * filters by navigation.
 */
import { StyleSheet, View } from 'react-native';
import type { SearchFilters } from '@/domain/search/search-filters';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { locale } from '../../da';
import {
  MobileUiSearchBar,
  type SearchBarSuggestion,
} from '../../molecules/mobile-ui-search-bar/mobile-ui-search-bar';
import { TabsSwitcher } from '../../molecules/tabs-switcher/tabs-switcher';
import { colors } from '../../tokens/colors';
import { iconSizes, spacings } from '../../tokens/sizes';
import { SearchType } from '../../utils/search-type';
import { SearchTabletExtension } from './search-tablet-extension';

export type SearchConsoleProps = {
  isPad?: boolean;
  searchType: SearchType;
  /** Whoever uses the console has a screen for the filters under the name "search/filters". */
  navigation: { navigate(name: string, params?: object): void };
  filters: Partial<SearchFilters>;
  isLoading?: boolean;
  suggestions?: readonly SearchBarSuggestion[] | null;
  caseCountButtonText: string;
  currentSuggestion?: SearchBarSuggestion | null;
  /**
   * A patch may hold a key whose value is undefined, as it does when a price field is emptied on a
   * tablet. Merging must let that overwrite the old value, or the limit stays.
   */
  handleFilterUpdate: (patch: Partial<SearchFilters>) => void;
  setSearchType: (searchType: SearchType) => void;
  /**
   * `onMap` is true from the map link and the map action of the search bar, and left out by the
   * button of the tablet form.
   */
  onShowProperties: (onMap?: boolean) => void;
  /**
   * Takes the place of the navigation to "search/filters" on a tablet.
   */
  onIPadFilters: () => void;
  onSearch: (text: string) => void;
  onSelectSuggestion: (suggestion: SearchBarSuggestion | null) => void;
};

/**
 * The keys are `SearchType` values, so `setSearchType` can be given to the tabs as it is.
 */
const TABS = [
  { title: 'Til salg', key: SearchType.onMarket },
  { title: 'Solgte', key: SearchType.offMarket },
];
const texts = locale.search;

/** Where a search begins. */
export function SearchConsole({
  isPad = false,
  searchType,
  navigation,
  filters,
  isLoading,
  suggestions,
  caseCountButtonText,
  currentSuggestion,
  handleFilterUpdate,
  setSearchType,
  onShowProperties,
  onIPadFilters,
  onSearch,
  onSelectSuggestion,
}: SearchConsoleProps) {
  // Wrapped so that the callback gets true and not whatever the press hands over.
  const showMap = () => onShowProperties(true);
  // Used on a phone. It sends the present choice along, so that the filter screen can start from
  // it.
  const openFilters = () =>
    navigation.navigate('search/filters', {
      type: 'advancedSearch',
      searchType,
      search: currentSuggestion,
      initialFilters: filters,
    });
  // The extension gets `onShowProperties` wrapped without an argument, so that a press event
  // cannot end up as `onMap` and count as a request for the map.
  return (
    <View style={[styles.column, isPad && styles.filling]}>
      <Heading level={1} type="enormous" color={colors.red}>
        {texts.header}
      </Heading>
      <TabsSwitcher tabs={TABS} active={searchType} onChange={setSearchType} />
      {isPad && (
        <Pressable style={styles.mapLink} contentStyle={styles.row} onPress={showMap}>
          <MobileUiIcon name="marker_outline" style={styles.mapIcon} />
          <MobileUiText>{texts.searchMap}</MobileUiText>
        </Pressable>
      )}
      <MobileUiSearchBar
        placeholder={texts.searchBarPlaceholder}
        suggestions={suggestions}
        selectedSuggestion={currentSuggestion}
        isLoading={isLoading}
        searchType={searchType}
        permanentBorder={isPad}
        showShadows={!isPad}
        onChange={onSearch}
        onSelectSuggestion={onSelectSuggestion}
        onPressFilters={isPad ? onIPadFilters : openFilters}
        onPressMap={isPad ? undefined : showMap}
      />
      {isPad && (
        <SearchTabletExtension
          searchType={searchType}
          caseCountButtonText={caseCountButtonText}
          filters={filters}
          handleFilterUpdate={handleFilterUpdate}
          onShowProperties={() => onShowProperties()}
        />
      )}
    </View>
  );
}

/**
 * `filling` gives the tablet column the full height, which the extension needs to keep its button
 * at the bottom.
 */
const styles = StyleSheet.create({
  column: { gap: spacings.small, padding: spacings.small },
  filling: { flex: 1 },
  mapLink: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: TOUCH_TARGET },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.macro },
  mapIcon: { width: iconSizes.mediumSmall, height: iconSizes.mediumSmall, color: colors.red },
});
