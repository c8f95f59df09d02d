export { RegionsQuery, regionsQuery } from './regions-query';
export { RegionsService, regionsService } from './regions-service';
export { regionsStore } from './regions-store';
