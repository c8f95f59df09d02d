export { useAnalytics } from './use-analytics';
export { useFavoritesAnalytics } from './use-favorites-analytics';
export { useMapAnalytics } from './use-map-analytics';
export { useNewsAnalytics } from './use-news-analytics';
export { useSearchAnalytics } from './use-search-analytics';
export { useViewDetailAnalytics } from './use-view-detail-analytics';
export { useViewResultsAnalytics } from './use-view-results-analytics';
