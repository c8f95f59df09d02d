export { POIQuery, poiQuery } from './poi-query';
export { POIService, poiService } from './poi-service';
export { poiInitialState, poiStore } from './poi-store';
