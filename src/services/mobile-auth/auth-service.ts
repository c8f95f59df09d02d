import {
  catchError,
  EMPTY,
  filter,
  finalize,
  map,
  type Observable,
  pairwise,
  pipe,
  Subject,
  skip,
  switchMap,
  tap,
} from 'rxjs';
import type { KnownConsent } from '@/api-client/records/user';
import { UserProvider, UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { usersService } from '@/data-access/user/users-service';
import { keepAsking } from '@/data-access/utils/keep-asking';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { navigateWhenReady } from '@/foundation/mobile-app-state/when-navigation-ready';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { validateEmail } from '@/foundation/mobile-utils/validate-email';
import { identity, isEndOfSession, isLostConnection, isRefusal } from '@/platform/identity/identity';
import { setProp, setProps } from '@/state/entity-store';
import { AWAITS_MAIL } from './auth-query';
import {
  type AuthFormState,
  type AuthState,
  authInitialState,
  authStore,
  type LoginAttempt,
  type LoginForm,
} from './auth-store';
import { checkSession } from './check-session';
import { noteConfirmationMail, sendConfirmationMailAgain } from './confirmation-mail';
import { consents } from './consents';
import { holdsSame, isSameAttempt } from './is-same-attempt';

/** Why the identity service gives nobody a new password whose email it has not seen to be theirs. */
const NOT_CONFIRMED = 'InvalidParameterException';

/** What an attempt may fail of, whatever was typed. */
const TROUBLE = {
  noConnection: { title: 'Vi mistede forbindelsen', message: 'Prøv igen senere', isImpersonal: true },
  outOfOrder: { title: 'Vi har tekniske problemer', message: 'Prøv igen senere', isImpersonal: true },
};

/**
 * Turns the login form into calls of the users service, and keeps the user fresh.
 *
 * Of several attempts in a row only the answer to the last one counts. A completed sign-in isn't an answer: it
 * comes as an event of the identity service.
 */
export class AuthService {
  private readonly signIn$ = new Subject<UserProvider>();
  /** Tells that another provider's pages are about to open. */
  readonly leavesForProvider$: Observable<unknown> = this.signIn$.pipe(
    filter((provider) => provider !== UserProvider.Email),
  );

  private readonly signUp$ = new Subject<void>();
  private readonly resetPassword$ = new Subject<void>();

  constructor() {
    this.doAuthHubListener();
    this.doSignIn();
    this.doSignUp();
    this.doResetPassword();
    this.doFetchUser();
    this.doForgetUser();
  }

  setLoginEmail(email: string): void {
    // What was sent to another address says nothing about this one.
    const isOther = email !== '' && email !== this.login.email;
    const notices = isOther && { initiatedSignUp: false, intiatedResetPassword: false };
    this.setLogin({ error: null, email, isEmailInvalid: false, ...notices });
  }

  setLoginPassword(password: string): void {
    this.setLogin({ error: null, password });
  }

  setLoginConfirmPassword(confirmPassword: string): void {
    this.setLogin({ error: null, confirmPassword });
  }

  setLoginError(error: string | null): void {
    this.setLogin({ error });
  }

  setInitiatedSignUp(initiatedSignUp: boolean): void {
    this.setLogin({ initiatedSignUp });
  }

  setIntiatedResetPassword(intiatedResetPassword: boolean): void {
    this.setLogin({ intiatedResetPassword });
  }

  validateLoginEmail(): void {
    this.setLogin({ isEmailInvalid: !validateEmail(this.login.email) });
  }

  validatePasswords(): void {
    const { password, confirmPassword } = this.login;
    if (password !== confirmPassword) this.setLoginError('PASSWORD_CONFIRM');
  }

  signInWithEmail(): void {
    this.signIn$.next(UserProvider.Email);
  }

  signInWithProvider(provider: UserProvider): void {
    this.signIn$.next(provider);
  }

  signUp(): void {
    this.signUp$.next();
  }

  resetPassword(): void {
    this.resetPassword$.next();
  }

  /** A failure is told in any case. */
  updateUserConsent(consent: KnownConsent, { isSuccessTold = true } = {}): void {
    checkSession();
    consents.change({ ...consent, isSuccessTold });
  }

  toggleDeleteUserModal(): void {
    this.setUi({ showDeleteUserModal: !authStore.value.ui.showDeleteUserModal });
  }

  setShowConsentAlert(showConsentAlert: boolean): void {
    this.setUi({ showConsentAlert });
  }

  setShowExternalLinkModal(showExternalLinkModal: string | null): void {
    this.setUi({ showExternalLinkModal });
  }

  setDeletionPending(deletionPending: boolean): void {
    authStore.update(setProp('deletionPending', deletionPending));
  }

  /** A form can be sent off before its field is left. No mail would ever come, whatever the identity service says. */
  private isEmailRight() {
    this.validateLoginEmail();
    return !this.login.isEmailInvalid;
  }

  private get login() {
    return authStore.value.login;
  }

  private setLogin(changes: Partial<AuthFormState>) {
    authStore.update(setProp('login', (login) => ({ ...login, ...changes })));
  }

  private setUi(changes: Partial<AuthState['ui']>) {
    authStore.update(setProp('ui', (ui) => ({ ...ui, ...changes })));
  }

  private doAuthHubListener() {
    identity.listen('auth', ({ payload: { event } }) => {
      console.log('[doAuthHubListener()] event:', event);
      if (event !== 'signedIn') return;
      appService.requestAndroidNotificationPermission();
      // Whoever comes back from another provider's pages may find the app starting anew.
      navigateWhenReady(navigationRef, 'OnboardingIntro');
    });
  }

  private doSignIn() {
    this.signIn$
      .pipe(
        map((provider) => ({ ...this.login, provider })),
        this.switchToNew('signIn', (attempt) => {
          const { provider, email, password } = attempt;
          const answer$: Observable<unknown> =
            provider === UserProvider.Email
              ? usersService.signIn(email, password)
              : usersService.federatedSignIn(provider);
          return answer$.pipe(
            tap({ error: ({ message }) => message === AWAITS_MAIL && sendConfirmationMailAgain(email) }),
            this.showFailure(attempt, ({ message }) => message || 'Ukendt fejl!'),
          );
        }),
      )
      .subscribe();
  }

  private doSignUp() {
    this.signUp$
      .pipe(
        map(() => this.login),
        this.switchToNew('signUp', (attempt) => {
          const { email, password, confirmPassword } = attempt;
          if (password !== confirmPassword) {
            this.setLoginError('PASSWORD_CONFIRM');
            return EMPTY;
          }
          if (!this.isEmailRight()) return EMPTY;
          return usersService.signUp(email, password).pipe(
            tap(() => noteConfirmationMail(email)),
            // The mail has gone to this address, whatever the form holds by now.
            filter(() => email === this.login.email),
            tap(({ isSignUpComplete }) => this.setInitiatedSignUp(!isSignUpComplete)),
            this.showFailure(attempt, ({ name }) => name),
          );
        }),
      )
      .subscribe();
  }

  private doResetPassword() {
    this.resetPassword$
      .pipe(
        map(() => this.login),
        this.switchToNew('resetPassword', (attempt) => {
          const { email } = attempt;
          if (!email) {
            console.log('[doResetPassword()]: No email provided!');
            return EMPTY;
          }
          if (!this.isEmailRight()) return EMPTY;
          return usersService.resetPassword(email).pipe(
            filter(() => email === this.login.email),
            tap(({ isPasswordReset }) => {
              // What the form still holds is the one that was forgotten.
              this.setLogin({ intiatedResetPassword: !isPasswordReset, password: '', confirmPassword: '' });
            }),
            tap({ error: ({ name }) => name === NOT_CONFIRMED && sendConfirmationMailAgain(email) }),
            this.showFailure(attempt, ({ name }) => name),
          );
        }),
      )
      .subscribe();
  }

  /**
   * Goes over to a newer attempt, unless that is an impatient second press: an account that is being created would be
   * refused for its own email.
   */
  private switchToNew<Attempt extends LoginAttempt>(
    form: LoginForm,
    send: (attempt: Attempt) => Observable<unknown>,
  ) {
    const setUnderWay = (attempt?: Attempt) =>
      authStore.update(setProp('underWay', (underWay) => ({ ...underWay, [form]: attempt })));
    return pipe(
      filter((attempt: Attempt) => !isSameAttempt(authStore.value.underWay[form], attempt)),
      switchMap((attempt) => {
        setUnderWay(attempt);
        return send(attempt).pipe(finalize(() => setUnderWay()));
      }),
    );
  }

  /** Keeps the pipeline open: people try again. */
  private showFailure(attempt: LoginAttempt, describe: (failure: Error) => string) {
    for (const trouble of Object.values(TROUBLE)) toastsService.takeBackError(trouble);
    return catchError<unknown, Observable<never>>((failure) => {
      usersService.setLoading(false);
      // Nothing is wrong with what was typed, so the form stays ready for the next attempt.
      if (!isRefusal(failure)) {
        toastsService.showError(isLostConnection(failure) ? TROUBLE.noConnection : TROUBLE.outOfOrder);
      } else if (holdsSame(attempt, this.login)) {
        // Whatever was typed meanwhile has not been refused, nor has another form that was opened.
        this.setLoginError(describe(failure as Error));
      }
      return EMPTY;
    });
  }

  private doFetchUser() {
    authStore
      .select(({ deletionPending }) => deletionPending)
      .pipe(
        // While an account is being deleted, the identity service still takes its user for signed in.
        switchMap((deletionPending) => (deletionPending ? EMPTY : userQuery.status$)),
        switchMap((status) => {
          if (status === UserStatus.LoggedIn) return EMPTY;
          // Someone who starts the app without a connection is still signed in, and back in it with the next screen.
          const nextScreen$ = appQuery.currentScreen$.pipe(skip(1));
          return keepAsking(() => usersService.fetchUser(), isEndOfSession, nextScreen$).pipe(
            catchError((error) => {
              console.log('[doFetchUser()] Error fetching user', error);
              return EMPTY;
            }),
          );
        }),
      )
      .subscribe();
  }

  /** The next one who signs in on this device finds no email and no password in the form. */
  private doForgetUser() {
    const { ui, login } = authInitialState;
    // Not `signedOut$`: after a start without a connection it may come when somebody is typing in the form already.
    userQuery.status$
      .pipe(
        pairwise(),
        filter(([before]) => before === UserStatus.LoggedIn),
      )
      .subscribe(() => authStore.update(setProps({ ui, login })));
  }
}

export const authService = new AuthService();
