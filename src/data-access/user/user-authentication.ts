import {
  catchError,
  EMPTY,
  filter,
  finalize,
  lastValueFrom,
  type Observable,
  Subject,
  switchMap,
  takeUntil,
  tap,
  throwError,
} from 'rxjs';
import { keepAsking } from '@/data-access/utils/keep-asking';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequest } from '@/data-access/utils/sent-request';
import { authConfig } from '@/domain/shared-constants/auth-config';
import { httpClient } from '@/platform/http/http-client';
import { HttpError } from '@/platform/http/http-error';
import {
  type AuthEvent,
  type AuthSession,
  type AuthUser,
  type IdentityProvider,
  identity,
  isEndOfSession,
  type UserAttributes,
} from '@/platform/identity/identity';
import { reset, setProp, setProps } from '@/state/entity-store';
import { createUser } from './create-user';
import { type User, type UserCreator, UserProvider, UserStatus } from './user';
import { userStore } from './user-store';

type CurrentUserInfo = [currentUser: AuthUser, attributes: UserAttributes];

const UNAUTHORIZED = 401;

const REDIRECT_PROVIDERS: Partial<Record<UserProvider, IdentityProvider>> = {
  [UserProvider.Facebook]: 'Facebook',
  [UserProvider.Apple]: 'Apple',
  [UserProvider.Google]: 'Google',
};

/**
 * Signing in and out, and who is signed in.
 *
 * Every operation starts its call at once. Its stream gives one value and completes, or fails as the call did.
 */
export class UserAuthentication {
  private readonly authListener$ = new Subject<AuthEvent>();
  private readonly refusedSession$ = new Subject<void>();
  /** Tells that the backend was the first to notice that a session has ended. */
  readonly sessionRefused$ = this.refusedSession$.asObservable();
  private refusalCheck?: Promise<void>;
  private userCreatorFn?: UserCreator;

  constructor() {
    identity.listen('auth', ({ payload }) => this.authListener$.next(payload.event));
    this.doAuthListener();
    this.doCheckRefusedSession();
  }

  /** The function completes every user that is read from now on. */
  setUserCreatorFn(userCreatorFn: UserCreator): void {
    this.userCreatorFn = userCreatorFn;
  }

  configureAuth(): void {
    console.log(`[configureAuth()] redirect url: ${authConfig.redirectSignIn[0]}`);
    identity.configure(authConfig);
  }

  getSession(): Observable<AuthSession> {
    return sentRequest(identity.fetchAuthSession());
  }

  getCurrentUserInfo(): Observable<CurrentUserInfo> {
    return sentRequest(Promise.all([identity.getCurrentUser(), identity.fetchUserAttributes()]));
  }

  /** Gives nothing when the user signs out meanwhile. */
  fetchUser(): Observable<CurrentUserInfo> {
    this.setLoading(true);
    return this.getSession().pipe(
      filter(Boolean),
      switchMap(() => this.getCurrentUserInfo()),
      tap(([currentUser, attributes]) => this.keepUser(currentUser, attributes)),
      catchError((error) => {
        console.log('Failed to fetch user due to:', error);
        // A service that is out of order or out of reach says nothing about the user.
        if (isEndOfSession(error)) this.forgetUser();
        return throwError(() => error);
      }),
      takeUntil(this.authListener$.pipe(filter((event) => event === 'signedOut'))),
      finalize(() => this.setLoading(false)),
    );
  }

  /** Gives true. A sign-in that needs a further step fails with the name of that step. */
  signIn(username: string, password: string): Observable<true> {
    return this.load<true>(async () => {
      const { isSignedIn, nextStep } = await signInAnew(() => identity.signIn({ username, password }));
      console.log('[signIn()] result:', { isSignedIn, nextStep });
      const { signInStep } = nextStep;
      if (!isSignedIn || signInStep !== 'DONE') {
        throw Object.assign(new Error(signInStep), { name: 'FurtherStepException' });
      }
      return true;
    });
  }

  /** Leaves the app. A completed sign-in comes back as an event of the identity service. */
  federatedSignIn(provider: UserProvider): Observable<void> {
    const redirectProvider = REDIRECT_PROVIDERS[provider];
    if (!redirectProvider) {
      return throwError(() => new Error(`Unknown provider for federated signin: ${provider}`));
    }
    return sentRequest(signInAnew(() => identity.signInWithRedirect({ provider: redirectProvider })));
  }

  signUp(username: string, password: string): Observable<{ isSignUpComplete: boolean }> {
    return this.load(() => identity.signUp({ username, password }));
  }

  resendVerification(username: string): Observable<unknown> {
    return this.load(() => identity.resendSignUpCode({ username }));
  }

  verifyUser(username: string, confirmationCode: string): Observable<{ isSignUpComplete: boolean }> {
    return sentRequest(identity.confirmSignUp({ username, confirmationCode }));
  }

  resetPassword(username: string): Observable<{ isPasswordReset: boolean }> {
    return this.load(() => identity.resetPassword({ username })).pipe(
      catchError((error) => {
        const { message, name, code } = error;
        console.error('Failed to reset password due to:', { message, name, code });
        return throwError(() => error);
      }),
    );
  }

  submitResettedPassword(username: string, newPassword: string, confirmationCode: string): Observable<void> {
    return this.load(() => identity.confirmResetPassword({ username, confirmationCode, newPassword }));
  }

  updateUserPassword(oldPassword: string, newPassword: string): Observable<void> {
    return this.load(() => identity.updatePassword({ oldPassword, newPassword }));
  }

  signOut(): Observable<void> {
    return this.load(() => identity.signOut()).pipe(tap(() => userStore.update(reset())));
  }

  setLoading(isLoading: boolean): void {
    userStore.update(setProp('isLoading', isLoading));
  }

  setError(error?: string): void {
    userStore.update(setProp('error', error));
  }

  setErrorCode(errorCode?: string): void {
    userStore.update(setProp('errorCode', errorCode));
  }

  setUser(user?: User): void {
    userStore.update(setProp('user', user));
  }

  setStatus(status: UserStatus): void {
    userStore.update(setProp('status', status));
  }

  /** Follows the events of the identity service. A newer one ends what an older one started. */
  private doAuthListener() {
    this.authListener$
      .pipe(
        switchMap((event) => {
          if (event === 'signedOut') this.forgetUser();
          if (event !== 'signedIn') return EMPTY;
          return keepAsking(() => this.fetchUser(), isEndOfSession).pipe(
            logFailure('error', 'Failed to fetch user due to:'),
          );
        }),
      )
      .subscribe();
  }

  /**
   * The backend notices first that an account was deleted, or signed out everywhere, on another device. Whether that
   * is why it refuses somebody only the identity service can tell. Until it has, nobody hears of the refusal: what was asked
   * in a session that has ended did not fail, but waits for the next one.
   */
  private doCheckRefusedSession() {
    httpClient.interceptors.response.use(undefined, async (error) => {
      if (error instanceof HttpError && error.request.isToPortal && error.response?.status === UNAUTHORIZED) {
        this.refusalCheck ??= this.checkRefusal().finally(() => {
          this.refusalCheck = undefined;
        });
        await this.refusalCheck;
      }
      throw error;
    });
  }

  private async checkRefusal() {
    if (userStore.value.status !== UserStatus.LoggedIn) return;
    await lastValueFrom(this.fetchUser(), { defaultValue: undefined }).catch((error) => {
      if (isEndOfSession(error)) this.refusedSession$.next();
    });
  }

  protected forgetUser() {
    userStore.update(setProps({ user: undefined, consent: undefined, status: UserStatus.Anonymous }));
  }

  private keepUser(currentUser: AuthUser, attributes: UserAttributes) {
    const { user, status } = userStore.value;
    if (user?.username !== currentUser.username) {
      // Whoever keeps something of the last user lets go of it now.
      if (user) this.forgetUser();
      const fetched = createUser(currentUser, attributes, this.userCreatorFn);
      userStore.update(setProps({ user: fetched, status: UserStatus.LoggedIn }));
    } else if (status !== UserStatus.LoggedIn) {
      this.setStatus(UserStatus.LoggedIn);
    }
  }

  /** Shows the loading state from the call until its end, whoever still listens by then. */
  private load<Result>(call: () => Promise<Result>): Observable<Result> {
    this.setLoading(true);
    return sentRequest(call().finally(() => this.setLoading(false)));
  }
}

/** After a start without a connection there may be a remembered session that the app does not know of. */
async function signInAnew<Result>(signIn: () => Promise<Result>): Promise<Result> {
  try {
    return await signIn();
  } catch (error) {
    if (!(error instanceof Error) || error.name !== 'UserAlreadyAuthenticatedException') throw error;
    await identity.signOut();
    return signIn();
  }
}
