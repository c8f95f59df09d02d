/** The screens whose opening is told to analytics, and as what. */
export const routeTrackingMap: ReadonlyMap<string, string> = new Map([
  ['articles/index', 'view_news_list'],
  ['profile/index', 'view_account'],
  ['search/index', 'view_search'],
  ['favorites', 'view_saved_item_list'],
]);
