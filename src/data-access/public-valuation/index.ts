export type { PublicValuationData } from './public-valuation-data';
export { PublicValuationQuery, publicValuationQuery } from './public-valuation-query';
export { PublicValuationService, publicValuationService } from './public-valuation-service';
export { type PublicValuation, publicValuationStore } from './public-valuation-store';
