export { GoogleAnalyticsService, googleAnalyticsService } from './google-analytics-service';
