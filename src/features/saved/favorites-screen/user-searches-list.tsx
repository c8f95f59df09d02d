import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { userQuery } from '@/data-access/user/user-query';
import type { UserSearch } from '@/domain/search/user-search';
import { formatSavedSearchScope } from '@/domain/shared-formatters/format-search-name';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { openResults } from '@/services/mobile-search/open-results';
import { saveSearchService } from '@/services/save-search/save-search-service';
import { userSearchesQuery } from '@/services/user-searches/user-searches-query';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { useStored } from '@/state/use-stored';
import { MissingAnswer } from '@/ui/connected/missing-answer/missing-answer';
import { OnceUserIsKnown } from '@/ui/connected/missing-answer/once-user-is-known';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { UserSearchCard } from '@/ui/ui-molecules/user-search-card/user-search-card';
import { NoSavedSearches } from '@/ui/ui-organisms/no-saved-searches/no-saved-searches';
import { SPACING } from '@/ui-assets/spacing';

/** The saved searches: a press runs one, its menu changes or deletes it. */
export function UserSearchesList() {
  const scroller = useRef<ScrollViewInstance>(null);
  const { navigate } = useNavigation();
  const { showSplitView } = useDeviceInfo();
  const searches = useStored(userSearchesQuery.savedSearches$);
  const user = useStored(userQuery.user$);
  const areFetched = useStored(userSearchesService.areSavedSearchesFetched$);
  useScrollToTop(scroller);
  if (searches.length === 0) {
    return (
      <OnceUserIsKnown>
        {user && !areFetched ? (
          <MissingAnswer ask={fetchSearches} failedTitle="Vi kunne ikke hente dine gemte søgninger" />
        ) : (
          <ScrollView contentContainerStyle={styles.empty}>
            <NoSavedSearches
              isLoggedIn={!!user}
              onPressNavigateToSearch={() => navigate('SearchIndex')}
              onPressNavigateToLogin={() => navigate('Login')}
            />
          </ScrollView>
        )}
      </OnceUserIsKnown>
    );
  }
  const run = (search: UserSearch) => {
    userSearchesService.search(search);
    openResults('favorites');
  };
  const edit = (search: UserSearch) => {
    saveSearchService.update(search);
    saveSearchService.openModal();
  };
  return (
    <ScrollView ref={scroller} contentContainerStyle={styles.content}>
      <View role="list" style={[styles.column, showSplitView && styles.wideMargins]}>
        {searches.map((search) => (
          <FailAlone key={search.searchID} of={search}>
            <View role="listitem">
              <UserSearchCard
                name={search.metadata.name}
                scope={search.query.scope ? formatSavedSearchScope(search.query.scope) : ''}
                onPress={() => run(search)}
                onMenu={() => edit(search)}
              />
            </View>
          </FailAlone>
        ))}
      </View>
    </ScrollView>
  );
}

const fetchSearches = () => userSearchesService.fetchSavedSearches();

const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center', padding: SPACING.lg },
  content: { paddingVertical: SPACING.lg },
  // As wide as the switch above it.
  column: {
    alignSelf: 'center',
    gap: SPACING.md,
    width: '100%',
    maxWidth: 600,
    paddingHorizontal: SPACING.lg,
  },
  wideMargins: { paddingHorizontal: SPACING.xxl },
});
