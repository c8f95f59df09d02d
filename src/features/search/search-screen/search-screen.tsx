import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { toSearchTags } from '@/domain/shared-utils/to-search-tags';
import type { NavigateArguments } from '@/foundation/routes';
import { AboveKeyboard } from '@/platform/keyboard/above-keyboard';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { openResults } from '@/services/mobile-search/open-results';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { useStored } from '@/state/use-stored';
import { UnseenHeading } from '@/ui/ui-atoms/heading/unseen-heading';
import type { SelectFirst } from '@/ui/ui-molecules/search-suggestions/search-suggestions';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { FilterModal } from '../filters/filter-modal';
import { SearchScopeTabs } from '../home/home-search/search-scope-tabs';
import { PlaceField } from './place-field';
import { PlaceSuggestions } from './place-suggestions';
import { useSearchBefore } from './use-search-before';
import { useTypedPlace } from './use-typed-place';
import { UserSections } from './user-sections';

/** Finds places and addresses by name, and the searches of earlier days. */
export function SearchScreen() {
  const { navigate } = useNavigation();
  const selectFirst = useRef<SelectFirst>(null);
  const isFiltering = useStored(mobileSearchQuery.ui.showFilters$);
  const isFocused = useIsFocused();
  const isWaitedFor = isFocused && !isFiltering;
  const putTextBack = useTypedPlace({ isFocused, isFiltering, selectFirst });
  const showResults = () => {
    openResults();
    userSearchesService.store();
  };
  const sendOff = () => {
    const { query, filters } = mobileSearchStore.value;
    if (query) selectFirst.current?.();
    // Whoever has come back from the homes of a place wants to see them again.
    else if (toSearchTags(filters).length > 0) showResults();
  };
  // The address of a home that people have seen would only hide all else from their next search.
  const textOfSeenHome = useRef('');
  const showHome = (...page: NavigateArguments) => {
    textOfSeenHome.current = mobileSearchStore.value.query;
    navigate(...page);
  };
  const keepSearchBefore = useSearchBefore();
  const beginAnew = () => {
    keepSearchBefore();
    if (mobileSearchStore.value.query === textOfSeenHome.current) mobileSearchService.updateQuery('');
  };
  return (
    <AboveKeyboard style={styles.page}>
      <Page.Container backgroundColor={COLORS.white}>
        <Page.Header backgroundColor={COLORS.white} style={[styles.column, styles.header]}>
          <UnseenHeading title="Søg" />
          <SearchScopeTabs onBeginAnew={beginAnew} />
          <PlaceField onSearch={sendOff} />
        </Page.Header>
        <Page.Content scroll keyboardShouldPersistTaps="handled" style={styles.content}>
          <View style={[styles.column, styles.body]}>
            <PlaceSuggestions
              // Nobody is led to the first suggestion any more who has gone elsewhere before it came.
              key={String(isWaitedFor)}
              ref={selectFirst}
              onChoosePlace={isFiltering ? undefined : showResults}
              // There is nothing to filter at an address.
              onChooseAddress={isFiltering ? () => {} : showHome}
            />
            <UserSections />
          </View>
        </Page.Content>
        <FilterModal opener="search" onClose={putTextBack} />
      </Page.Container>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { backgroundColor: COLORS.white },
  column: { alignSelf: 'center', width: '100%', maxWidth: 600, paddingHorizontal: SPACING.md },
  header: { gap: SPACING.md, paddingTop: SPACING.md, paddingBottom: SPACING.xs },
  body: { paddingVertical: SPACING.md },
});
