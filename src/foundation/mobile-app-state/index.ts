export { AppQuery, appQuery } from './app-query';
export { AppService, appService, SEARCH_INDEX_SCREEN_NAME } from './app-service';
export { navigationRef } from './navigation-ref';
