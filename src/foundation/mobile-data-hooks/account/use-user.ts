import { useCallback, useEffect, useState } from 'react';
import { catchError, EMPTY, finalize, Subject, startWith, switchMap } from 'rxjs';
import type { KnownConsent, UserUpdate } from '@/api-client/records/user';
import { type User, type UserProvider, UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { usersService } from '@/data-access/user/users-service';
import { useStored } from '@/state/use-stored';
import {
  handleResendVerification,
  handleVerifyUser,
  keepError,
  resetErrorCode,
  resetPassword,
  signIn,
  signOut,
  signUp,
  submitResettedPassword,
} from './account-operations';

type Callback = () => void;

/** Who is signed in, and all that can be done about their account. */
export function useUser() {
  const user = useStored(userQuery.user$);
  const status = useStored(userQuery.status$);
  const isLoading = useStored(userQuery.isLoading$);
  const error = useStored(userQuery.error$);
  const errorCode = useStored(userQuery.errorCode$);

  return {
    user,
    status,
    isLoading,
    error,
    errorCode,
    signIn,
    signUp,
    resetPassword,
    submitResettedPassword,
    handleVerifyUser,
    handleResendVerification,
    signOut,
    resetErrorCode,
    getUser: useUserFetch(),
    deleteUser: useUserDeletion(user),
    ...useProviderSignIn(),
    ...usePasswordUpdate(),
    ...useConsent(user),
  };
}

/** Reads the user when the component first shows, and whenever the given function is called. */
function useUserFetch() {
  const [fetchAgain$] = useState(() => new Subject<void>());

  useEffect(() => {
    const fetching = fetchAgain$
      .pipe(
        startWith(undefined),
        // Fails for everyone who is not signed in, which must not end the reading.
        switchMap(() => usersService.fetchUser().pipe(catchError(() => EMPTY))),
      )
      .subscribe();
    return () => fetching.unsubscribe();
  }, [fetchAgain$]);

  return useCallback(() => fetchAgain$.next(), [fetchAgain$]);
}

function useUserDeletion(user: User | undefined) {
  return useCallback(
    (onSuccess?: Callback, onError?: Callback) => {
      if (!user) return;
      usersService.deleteUser().subscribe({
        next: () => {
          usersService.setUser(undefined);
          usersService.setStatus(UserStatus.Anonymous);
          onSuccess?.();
        },
        error: (error) => {
          onError?.();
          console.warn('Error deleting user', error);
        },
      });
    },
    [user],
  );
}

function useProviderSignIn() {
  const [providerLoading, setProviderLoading] = useState<UserProvider>();

  const handleProviderSignIn = useCallback((provider: UserProvider, onSuccess?: Callback) => {
    setProviderLoading(provider);
    usersService
      .federatedSignIn(provider)
      .pipe(finalize(() => setProviderLoading(undefined)))
      .subscribe({ next: () => onSuccess?.(), error: keepError });
  }, []);

  return { providerLoading, handleProviderSignIn };
}

function usePasswordUpdate() {
  const [updatePasswordError, setUpdatePasswordError] = useState<string>();

  const updateUserPassword = useCallback((oldPassword: string, newPassword: string, onSuccess?: Callback) => {
    setUpdatePasswordError(undefined);
    usersService.updateUserPassword(oldPassword, newPassword).subscribe({
      next: () => onSuccess?.(),
      error: (error: Error) => {
        setUpdatePasswordError(error.message);
        console.warn('Error updating user password: ', error);
      },
    });
  }, []);

  return { updatePasswordError, updateUserPassword };
}

/** What the user agrees to be told about. */
function useConsent(user: User | undefined) {
  const [userConsent, setUserConsent] = useState<KnownConsent>();
  const [loadingConsent, setLoadingConsent] = useState(false);

  const getUserConsent = useCallback(() => {
    if (!user) return;
    setLoadingConsent(true);
    usersService
      .getUser()
      .pipe(finalize(() => setLoadingConsent(false)))
      .subscribe({
        next: ({ consent }) => setUserConsent(consent),
        error: (error) => console.warn('Error fetching user: ', error),
      });
  }, [user]);

  const updateUser = useCallback((update: UserUpdate, onSuccess?: Callback, onError?: Callback) => {
    usersService.updateUser(update).subscribe({
      next: () => {
        setUserConsent((held) => update.consent ?? held);
        onSuccess?.();
      },
      error: (error) => {
        console.warn('Error updating user: ', error);
        onError?.();
      },
    });
  }, []);

  return { userConsent, loadingConsent, getUserConsent, updateUser };
}

export default useUser;
