import { createStore } from '@/state/entity-store';
import { persistStore } from '@/state/persist-store';
import { asyncStorageStrategy } from '../mobile-utils/async-storage-strategy';

/** What may claim the screen for itself, one at a time. */
export const UserConfig = {
  NewsTabTooltip: 'NewsTabTooltip',
  CookiesConsentModal: 'CookiesConsentModal',
} as const;
export type UserConfig = (typeof UserConfig)[keyof typeof UserConfig];

export type UserConfigState = {
  /** True for what still has to be shown. */
  tooltips: { newsTab?: boolean };
  modals: { cookiesConsent?: boolean };
  /** Who waits for the screen, and who has it. */
  queue: readonly UserConfig[];
  active?: UserConfig;
  search: { mapDrawingGuide: boolean };
  travelTimes: { calculationsCount: number };
};

const initialState: UserConfigState = {
  tooltips: {},
  modals: {},
  queue: [],
  search: { mapDrawingGuide: false },
  travelTimes: { calculationsCount: 0 },
};

export const userConfigStore = createStore({ name: 'userConfigMobile', initialState });

export const userConfigPersist = persistStore(userConfigStore, {
  key: 'userConfigMobile@store',
  storage: asyncStorageStrategy,
});
