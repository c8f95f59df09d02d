import { createStore } from '@/state/entity-store';

export type MobileAppState = {
  /** The name of the route in front; absent until navigation is ready. */
  currentScreen?: string;
  /** True until the splash may go. */
  isLoading: boolean;
};

export const initialProps: MobileAppState = { isLoading: true };

export const appStore = createStore({ name: 'appMobile', initialState: initialProps });
