import type { Subscription } from 'rxjs';
import { usersService } from '@/data-access/user/users-service';

type Callback = () => void;

/**
 * What can be done about an account without being signed in. A failure ends in the `error` and the `errorCode` of
 * the user store, and nowhere else.
 */

/** The error code is the message: the name of the step that is still missing, if that is the reason. */
export function signIn(email: string, password: string, onSuccess?: Callback): void {
  clearErrors();
  usersService.signIn(email, password).subscribe({
    next: () => {
      usersService.setLoading(false);
      onSuccess?.();
    },
    error: ({ message }: Error) => usersService.setErrorCode(message),
  });
}

export function signUp(email: string, password: string, onSuccess?: Callback): void {
  clearErrors();
  usersService.signUp(email, password).subscribe({ next: () => onSuccess?.(), error: keepError });
}

export function resetPassword(email: string, onSuccess?: Callback): void {
  usersService.resetPassword(email).subscribe({ next: succeed(onSuccess), error: keepError });
}

export function submitResettedPassword(
  email: string,
  newPassword: string,
  confirmationCode: string,
  onSuccess?: Callback,
): void {
  usersService
    .submitResettedPassword(email, newPassword, confirmationCode)
    .subscribe({ next: succeed(onSuccess), error: keepError });
}

/** Can be cancelled. */
export function handleVerifyUser(
  email: string,
  confirmationCode: string,
  onSuccess?: Callback,
): Subscription {
  return usersService
    .verifyUser(email, confirmationCode)
    .subscribe({ next: succeed(onSuccess), error: keepErrorCode });
}

export function handleResendVerification(email: string): void {
  usersService.resendVerification(email).subscribe({ next: clearErrors, error: keepErrorCode });
}

export function signOut(onSuccess?: Callback, onError?: Callback): void {
  usersService.signOut().subscribe({
    next: () => {
      console.log('Successfully signed out');
      onSuccess?.();
    },
    error: (error) => {
      console.warn('Error logging out: ', error);
      onError?.();
    },
  });
}

export function resetErrorCode(): void {
  usersService.setErrorCode(undefined);
}

export function keepError({ name, message }: Error): void {
  usersService.setErrorCode(name);
  usersService.setError(message);
}

function keepErrorCode({ name }: Error) {
  usersService.setErrorCode(name);
}

function clearErrors() {
  usersService.setError(undefined);
  usersService.setErrorCode(undefined);
}

function succeed(onSuccess?: Callback) {
  return () => {
    clearErrors();
    onSuccess?.();
  };
}
