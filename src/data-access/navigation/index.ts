export { NavigationQuery, navigationQuery } from './navigation-query';
export { NavigationService, navigationService } from './navigation-service';
export { navigationStore } from './navigation-store';
