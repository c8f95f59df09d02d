export { TrackingPageGroup } from './tracking-page-group';
export { TrackingService, trackingService } from './tracking-service';
