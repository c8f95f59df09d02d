import { useNavigation } from '@react-navigation/native';
import { userQuery } from '@/data-access/user/user-query';
import { openResults } from '@/services/mobile-search/open-results';
import { deleteUserSearch, saveUserSearch } from '@/services/save-search/handle-save-search';
import { userSearchesQuery } from '@/services/user-searches/user-searches-query';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import type { UserSearchesTab } from '@/services/user-searches/user-searches-store';
import { USER_SEARCHES_TABS } from '@/services/user-searches/user-searches-tabs';
import { useStored } from '@/state/use-stored';
import { UserSearchesSummary } from '@/ui/ui-molecules/user-searches-summary/user-searches-summary';
import { homeQuery } from '../home-query';

const EMPTY_TEXT = {
  latest_searches: 'Du har ikke søgt endnu',
  saved_searches: 'Du har ikke gemt nogen søgninger endnu',
} satisfies Record<UserSearchesTab, string>;

const SIGNED_OUT = 'Log ind for at se dine gemte søgninger';

/** The user's newest searches, each with how many homes are new in it. */
export function SearchesSummary() {
  const { navigate } = useNavigation();
  const activeTab = useStored(userSearchesQuery.ui.activeTab$);
  const latestSearches = useStored(homeQuery.latestSearches$);
  const savedSearches = useStored(homeQuery.savedSearches$);
  const user = useStored(userQuery.user$);
  if (latestSearches.length + savedSearches.length === 0) return null;
  return (
    <UserSearchesSummary
      groups={USER_SEARCHES_TABS}
      activeGroup={activeTab}
      searches={activeTab === 'saved_searches' ? savedSearches : latestSearches}
      emptyText={activeTab === 'saved_searches' && !user ? SIGNED_OUT : EMPTY_TEXT[activeTab]}
      onGroupChange={(tab) => userSearchesService.updateUIState({ activeTab: tab })}
      onPressSearch={(search) => {
        userSearchesService.search(search);
        openResults();
      }}
      onDelete={deleteUserSearch}
      onFavorite={saveUserSearch}
      onPressSeeAll={() => navigate('Search')}
    />
  );
}
