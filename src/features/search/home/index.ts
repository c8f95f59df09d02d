export { HomeQuery, homeQuery } from './home-query';
export { HomeScreen } from './home-screen/home-screen';
export { HomeService, homeService, userSearchStatsMapper } from './home-service';
export { type HomeState, homeStore } from './home-store';
export { PREDEFINED_SEARCHES, type PredefinedSearch, predefinedSearchLabel } from './predefined-searches';
export { PredefinedSearches } from './quick-start/predefined-searches';
export { SearchesSummary } from './searches-summary/searches-summary';
