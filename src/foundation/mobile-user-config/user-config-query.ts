import type { Observable } from 'rxjs';
import { UserConfig, type UserConfigStore, userConfigStore } from './user-config-store';

export const USER_MAX_TRAVEL_TIME_CALCULATIONS = 6;

export class UserConfigQuery {
  readonly active$: Observable<UserConfig | undefined>;
  readonly queue$: Observable<readonly UserConfig[]>;
  /** Whether to show it now: absent while something else has the screen. */
  readonly tooltips: { newsTab$: Observable<boolean | undefined> };
  readonly modals: { cookiesConsent$: Observable<boolean | undefined> };
  readonly search: { mapDrawingGuide$: Observable<boolean> };
  readonly travelTimes: {
    calculationsCount$: Observable<number>;
    hasReachedMaxCalculations$: Observable<boolean>;
  };

  constructor(store: UserConfigStore) {
    this.active$ = store.select(({ active }) => active);
    this.queue$ = store.select(({ queue }) => queue);
    this.tooltips = {
      newsTab$: store.select(({ active, tooltips }) =>
        active === UserConfig.NewsTabTooltip ? tooltips.newsTab : undefined,
      ),
    };
    this.modals = {
      cookiesConsent$: store.select(({ active, modals }) =>
        active === UserConfig.CookiesConsentModal ? modals.cookiesConsent : undefined,
      ),
    };
    this.search = { mapDrawingGuide$: store.select(({ search }) => search.mapDrawingGuide) };
    this.travelTimes = {
      calculationsCount$: store.select(({ travelTimes }) => travelTimes.calculationsCount),
      hasReachedMaxCalculations$: store.select(
        ({ travelTimes }) => travelTimes.calculationsCount >= USER_MAX_TRAVEL_TIME_CALCULATIONS,
      ),
    };
  }
}

export const userConfigQuery = new UserConfigQuery(userConfigStore);
