import { useFocusEffect } from '@react-navigation/native';
import { useUser } from '../mobile-data-hooks/account/use-user';

/** The user's account, for a screen: who is signed in is found out anew each time the screen comes into view. */
export function useMobileUserFacade() {
  const account = useUser();
  useFocusEffect(account.getUser);
  return account;
}
