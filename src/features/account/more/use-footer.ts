import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { filter, skip } from 'rxjs';
import { userTokensQuery } from '@/data-access/user/user-tokens-query';
import { userTokensService } from '@/data-access/user/user-tokens-service';
import { useAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-analytics';
import { useLocalStorage } from '@/foundation/mobile-hooks/use-local-storage';
import { useMobileUserFacade } from '@/foundation/mobile-hooks/use-mobile-user-facade';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { restart } from '@/platform/restart/restart';
import { authService } from '@/services/mobile-auth/auth-service';
import { whenSaved } from './when-saved';

const NOT_SIGNED_OUT = { title: 'Vi kunne ikke logge dig ud', message: 'Prøv igen senere' };
const NOT_DELETED = { title: 'Din konto kunne ikke slettes', message: 'Prøv igen senere' };

/** Signing in and out, and the end of an account. */
export function useFooter() {
  const { navigate } = useNavigation();
  const { user, signOut, deleteUser } = useMobileUserFacade();
  const { loggedInEvent } = useAnalytics();
  const { retrieveData } = useLocalStorage<string>({ storageKey: 'messaging' });
  const [isSigningOut, setIsSigningOut] = useState(false);

  const staySignedIn = useCallback(() => {
    setIsSigningOut(false);
    toastsService.showError(NOT_SIGNED_OUT);
  }, []);
  const leave = useCallback(() => {
    signOut(() => {
      setIsSigningOut(false);
      restart();
    }, staySignedIn);
  }, [signOut, staySignedIn]);

  useEffect(() => {
    const outcome$ = userTokensQuery.deleted$.pipe(
      skip(1),
      filter((isDeleted) => isDeleted !== undefined),
    );
    const subscription = outcome$.subscribe((isDeleted) => (isDeleted ? leave() : staySignedIn()));
    return () => subscription.unsubscribe();
  }, [leave, staySignedIn]);

  const handleSignOut = async () => {
    if (isSigningOut) return;
    setIsSigningOut(true);
    toastsService.takeBackError(NOT_SIGNED_OUT);
    if (!(await whenSaved())) {
      // The error would go with its user, unread.
      setIsSigningOut(false);
      return;
    }
    const token = await retrieveData();
    // While the backend knows the device, it goes on sending it this user's messages.
    if (token) userTokensService.delete(token);
    else leave();
    loggedInEvent('');
  };

  const handleDeleteUser = () => {
    authService.toggleDeleteUserModal();
    // The session may have ended while the question was open.
    if (!user) return;
    authService.setDeletionPending(true);
    toastsService.takeBackError(NOT_DELETED);
    const end = () => authService.setDeletionPending(false);
    const endWith = (trouble: typeof NOT_DELETED) => () => {
      end();
      toastsService.showError(trouble);
    };
    deleteUser(() => signOut(end, endWith(NOT_SIGNED_OUT)), endWith(NOT_DELETED));
  };

  return { isSigningOut, handleSignOut, handleLogin: () => navigate('Login'), handleDeleteUser };
}
