import { logEvent } from './analytics-events';

/** Tells of what people do with their saved homes and searches. */
export function useFavoritesAnalytics() {
  return operations;
}

export function trackViewFavorite() {
  logEvent('view_favorite', {});
}

const operations = {
  trackViewFavorite,
  trackListviewSwap(tab: string) {
    if (tab === 'addresses') logEvent('view_saved_favorite_list', { type: 'favoritboliger' });
    if (tab === 'searches') logEvent('view_saved_search_list', { type: 'favoritsøgninger' });
  },
  trackViewPrevSearch(isSaved: boolean) {
    if (isSaved) logEvent('view_saved_search', {});
  },
};
