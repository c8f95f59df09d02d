import { logEvent } from './analytics-events';

/** Tells of what people do with their saved homes and searches. */
export function useFavoritesAnalytics() {
  return operations;
}

const operations = {
  trackViewFavorite() {
    logEvent('view_favorite', {});
  },
  trackListviewSwap(tab: string) {
    if (tab === 'addresses') logEvent('view_saved_favorite_list', { type: 'favoritboliger' });
    if (tab === 'searches') logEvent('view_saved_search_list', { type: 'favoritsøgninger' });
  },
  trackViewPrevSearch(isSaved: boolean) {
    if (isSaved) logEvent('view_saved_search', {});
  },
};
