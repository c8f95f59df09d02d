import { CommonActions } from '@react-navigation/core';
import { type NavigationRef, whenNavigationReady } from '../../mobile-app-state/when-navigation-ready';
import { readLocalStorage, writeLocalStorage } from '../local-storage';

export type GenericAppStorage = { beenOpenedBefore: true };

/** The first start on this device opens the welcome page of the login. */
export async function welcomeFirstTimeUser(navigation: NavigationRef) {
  if (await readLocalStorage<GenericAppStorage>('generic')) return;
  writeLocalStorage('generic', { beenOpenedBefore: true } satisfies GenericAppStorage);
  await whenNavigationReady(navigation);
  navigation.dispatch(CommonActions.navigate('Login', { screen: 'LoginWelcome' }));
}
