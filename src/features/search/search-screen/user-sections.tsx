import { StyleSheet } from 'react-native';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { openResults } from '@/services/mobile-search/open-results';
import { deleteUserSearch, saveUserSearch } from '@/services/save-search/handle-save-search';
import { userSearchesQuery } from '@/services/user-searches/user-searches-query';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { USER_SEARCHES_TABS } from '@/services/user-searches/user-searches-tabs';
import { useStored } from '@/state/use-stored';
import { Divider } from '@/ui/ui-atoms/divider/divider';
import { Spinner } from '@/ui/ui-atoms/spinner/spinner';
import { UseMyLocationButton } from '@/ui/ui-atoms/use-my-location-button/use-my-location-button';
import { UserSearches } from '@/ui/ui-organisms/user-searches/user-searches';
import { COLORS } from '@/ui-assets/colors';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { useUserLocation } from '../results/results-map/use-user-location';

/** What can be searched without typing: the homes nearby, and the searches of earlier days. */
export function UserSections() {
  const { isLocationLoading, handleLocation } = useUserLocation();
  const query = useStored(mobileSearchQuery.query$);
  const activeTab = useStored(userSearchesQuery.ui.activeTab$);
  const savedSearches = useStored(userSearchesQuery.savedSearches$);
  const allSearches = useStored(userSearchesQuery.allSearches$);
  if (query) return null;

  const shown = activeTab === 'saved_searches' ? savedSearches : allSearches;
  return (
    <>
      {isLocationLoading ? (
        <Spinner aria-label="Finder din lokation" color={COLORS.content.primary} style={styles.locating} />
      ) : (
        <UseMyLocationButton onPress={handleLocation} />
      )}
      {allSearches.length > 0 && (
        <>
          <Divider gap={SPACING.lg} />
          <UserSearches
            groups={USER_SEARCHES_TABS}
            activeGroup={activeTab}
            searches={userSearchesService.sortSearches([...shown])}
            onGroupChange={(tab) => userSearchesService.updateUIState({ activeTab: tab })}
            onSearch={(search) => {
              userSearchesService.search(search);
              openResults();
            }}
            onSave={saveUserSearch}
            onDelete={deleteUserSearch}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  locating: { alignSelf: 'flex-start', width: 32, height: TOUCH_TARGET },
});
