import { UserStatus } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import type { UserSearch } from '@/domain/search/user-search';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { findPresentSavedSearch } from '../user-searches/present-search';
import { userSearchesQuery } from '../user-searches/user-searches-query';
import { userSearchesService } from '../user-searches/user-searches-service';
import { saveSearchService } from './save-search-service';
import { tellWhere } from './tell-where';

/** Saves the search whose results are on screen, or opens it for editing when it is saved already. */
export function handleSaveSearch() {
  const saved = findPresentSavedSearch();
  // It may not be a recent one, such as when that has been deleted.
  if (!saved) userSearchesService.store();
  const search = saved ?? userSearchesQuery.getActiveSearch();
  if (search) saveUserSearch(search);
}

/** Only for those who are signed in. Others are led to the login, after which they have to ask again. */
export function saveUserSearch(search: UserSearch) {
  if (userStore.value.status !== UserStatus.LoggedIn) {
    appService.navigate('Login');
    return;
  }
  if (search.isSaved) saveSearchService.update(search);
  else saveSearchService.save(tellWhere(search));
  saveSearchService.openModal();
}

/** Whoever tidies up the recent searches may not mean the saved ones among them, which nothing brings back. */
export function deleteUserSearch(search: UserSearch) {
  if (!search.isSaved) {
    userSearchesService.delete(search);
    return;
  }
  saveSearchService.update(search);
  saveSearchService.openConfirmDeleteModal();
}
