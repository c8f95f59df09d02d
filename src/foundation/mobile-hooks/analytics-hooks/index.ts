export { useMapAnalytics } from '@/legacy-ui/hooks/analytics-hooks/use-map-analytics';
export { useNewsAnalytics } from '@/legacy-ui/hooks/analytics-hooks/use-news-analytics';
export { useSearchAnalytics } from '@/legacy-ui/hooks/analytics-hooks/use-search-analytics';
export { useViewResultsAnalytics } from '@/legacy-ui/hooks/analytics-hooks/use-view-results-analytics';
export { useAnalytics } from './use-analytics';
export { useFavoritesAnalytics } from './use-favorites-analytics';
export { useViewDetailAnalytics } from './use-view-detail-analytics';
