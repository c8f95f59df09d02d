export { useAnalytics } from './use-analytics';
export { useViewDetailAnalytics } from './use-view-detail-analytics';
