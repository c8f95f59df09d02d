export { HomeQuery, homeQuery } from './home-query';
export { HomeService, homeService, userSearchStatsMapper } from './home-service';
export { type HomeState, homeStore } from './home-store';
export { PREDEFINED_SEARCHES, type PredefinedSearch, predefinedSearchLabel } from './predefined-searches';
