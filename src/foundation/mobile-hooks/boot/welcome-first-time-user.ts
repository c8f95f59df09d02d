import { type NavigationRef, navigateWhenReady } from '../../mobile-app-state/when-navigation-ready';
import { readLocalStorage, writeLocalStorage } from '../../mobile-utils/local-storage';

type GenericAppStorage = { beenOpenedBefore: true };

/** The first start on this device opens the welcome page of the login. */
export async function welcomeFirstTimeUser(navigation: NavigationRef) {
  if (await readLocalStorage<GenericAppStorage>('generic')) return;
  writeLocalStorage('generic', { beenOpenedBefore: true } satisfies GenericAppStorage);
  // Of a tip for those who know the app: there are no earlier searches to point at.
  writeLocalStorage('has-shown-saved-searches-prompt', true);
  await navigateWhenReady(navigation, 'Login', { screen: 'LoginWelcome' });
}
