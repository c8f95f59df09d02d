import type { Observable } from 'rxjs';
import { type AppStore, appStore } from './app-store';

export class AppQuery {
  readonly currentScreen$: Observable<string | undefined>;
  readonly isLoading$: Observable<boolean>;

  constructor(store: AppStore) {
    this.currentScreen$ = store.select(({ currentScreen }) => currentScreen);
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
  }
}

export const appQuery = new AppQuery(appStore);
