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

const NOT_DELETED = 'Din konto kunne ikke slettes';

/** Signing in and out, and the end of an account. */
export function useFooter() {
  const { navigate } = useNavigation();
  const { user, signOut, deleteUser } = useMobileUserFacade();
  const { loggedInEvent } = useAnalytics();
  const { retrieveData } = useLocalStorage<string>({ storageKey: 'messaging' });
  const [isSigningOut, setIsSigningOut] = useState(false);

  const staySignedIn = useCallback(() => {
    setIsSigningOut(false);
    tellOfFailure('Du kunne ikke logges ud');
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
    const endWith = (title: string) => () => {
      end();
      tellOfFailure(title);
    };
    deleteUser(() => signOut(end, endWith('Du kunne ikke logges ud')), endWith(NOT_DELETED));
  };

  return { isSigningOut, handleSignOut, handleLogin: () => navigate('Login'), handleDeleteUser };
}

function tellOfFailure(title: string) {
  toastsService.showError({ title, message: 'Prøv igen senere' });
}
