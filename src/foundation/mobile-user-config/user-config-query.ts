import { UserConfig, userConfigStore } from './user-config-store';

export const USER_MAX_TRAVEL_TIME_CALCULATIONS = 6;

export class UserConfigQuery {
  readonly active$ = userConfigStore.select(({ active }) => active);
  readonly queue$ = userConfigStore.select(({ queue }) => queue);
  /** Whether to show it now: absent while something else has the screen. */
  readonly tooltips = {
    newsTab$: userConfigStore.select(({ active, tooltips }) =>
      active === UserConfig.NewsTabTooltip ? tooltips.newsTab : undefined,
    ),
  };
  readonly modals = {
    cookiesConsent$: userConfigStore.select(({ active, modals }) =>
      active === UserConfig.CookiesConsentModal ? modals.cookiesConsent : undefined,
    ),
  };
  readonly search = { mapDrawingGuide$: userConfigStore.select(({ search }) => search.mapDrawingGuide) };
  readonly travelTimes = {
    calculationsCount$: userConfigStore.select(({ travelTimes }) => travelTimes.calculationsCount),
    hasReachedMaxCalculations$: userConfigStore.select(
      ({ travelTimes }) => travelTimes.calculationsCount >= USER_MAX_TRAVEL_TIME_CALCULATIONS,
    ),
  };
}

export const userConfigQuery = new UserConfigQuery();
