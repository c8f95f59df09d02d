import { appStore } from './app-store';

export class AppQuery {
  readonly currentScreen$ = appStore.select(({ currentScreen }) => currentScreen);
  readonly isLoading$ = appStore.select(({ isLoading }) => isLoading);
}

export const appQuery = new AppQuery();
