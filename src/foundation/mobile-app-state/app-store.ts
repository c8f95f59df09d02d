import { createStore } from '@/state/entity-store';

type MobileAppState = {
  /** The name of the route in front; absent until navigation is ready. */
  currentScreen?: string;
  /** True until the splash may go. */
  isLoading: boolean;
};

const initialProps: MobileAppState = { isLoading: true };

export const appStore = createStore({ name: 'appMobile', initialState: initialProps });
