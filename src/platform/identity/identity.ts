import { createMemoryIdentity } from './memory-identity';

/** The hosted user pool, and how people come back from its sign-in pages. */
export type IdentityConfig = {
  userPoolId: string;
  appClientId: string;
  /** Host, without a scheme, of the pages for signing in with another provider. */
  signInHost: string;
  scopes: readonly string[];
  redirectSignIn: readonly string[];
  redirectSignOut: readonly string[];
  responseType: 'code';
};

export type AuthSession = {
  /** Absent while nobody is signed in. */
  tokens?: { accessToken: { toString: () => string } };
};

export type AuthUser = { userId: string; username: string };

export type UserAttributes = Readonly<
  Partial<Record<'sub' | 'email' | 'name' | 'identities' | 'favoritesCount', string>>
>;

export type IdentityProvider = 'Facebook' | 'Apple' | 'Google';

/** Not raised when a stored session is found again at start. */
export type AuthEvent = (typeof EVERY_AUTH_EVENT)[number];
export const EVERY_AUTH_EVENT = ['signedIn', 'signedOut'] as const;

/**
 * Refusals keep the `name`, `message` and `code` of the identity service. Calls made before `configure` wait
 * for it.
 */
export type Identity = {
  configure: (config: IdentityConfig) => void;
  /** Always a session, also while nobody is signed in. */
  fetchAuthSession: () => Promise<AuthSession>;
  /** Fails while nobody is signed in. */
  getCurrentUser: () => Promise<AuthUser>;
  fetchUserAttributes: () => Promise<UserAttributes>;
  /** "signedIn" is raised before this ends. */
  signIn: (credentials: {
    username: string;
    password: string;
  }) => Promise<{ isSignedIn: boolean; nextStep: { signInStep: string } }>;
  /** Leaves the app. The outcome comes as an event. */
  signInWithRedirect: (options: { provider: IdentityProvider }) => Promise<void>;
  signUp: (credentials: { username: string; password: string }) => Promise<{ isSignUpComplete: boolean }>;
  confirmSignUp: (input: {
    username: string;
    confirmationCode: string;
  }) => Promise<{ isSignUpComplete: boolean }>;
  resendSignUpCode: (input: { username: string }) => Promise<unknown>;
  resetPassword: (input: { username: string }) => Promise<{ isPasswordReset: boolean }>;
  confirmResetPassword: (input: {
    username: string;
    confirmationCode: string;
    newPassword: string;
  }) => Promise<void>;
  updatePassword: (input: { oldPassword: string; newPassword: string }) => Promise<void>;
  /** "signedOut" is raised before this ends. */
  signOut: () => Promise<void>;
  /** Listeners are told in the order in which they came. Gives the function that ends listening. */
  listen: (channel: 'auth', listener: (message: { payload: { event: AuthEvent } }) => void) => () => void;
};

export const identity: Identity = createMemoryIdentity();

/** Whether the identity service could not be reached, which says nothing about the user. */
export function isLostConnection(error: unknown): boolean {
  return error instanceof Error && error.name === 'NetworkError';
}

/** How the service names trouble of its own. Whatever else it calls an exception says something about the user. */
const OWN_TROUBLE = /^(Internal|ServiceUnavailable|TooManyRequests|LimitExceeded|Throttl|RequestThrottled)/;

/** Whether the service has understood the request and said no, and not just failed to answer it. */
export function isRefusal(error: unknown): error is Error {
  return error instanceof Error && /Exception$/.test(error.name) && !OWN_TROUBLE.test(error.name);
}

const END_OF_SESSION =
  /^(UserUnAuthenticated|NotAuthorized|TokenRevoked|UserNotFound|PasswordResetRequired|UserNotConfirmed|RefreshTokenReuse)Exception/;

/** Whether a session is refused, or there is none. Only then is nobody signed in any more. */
export function isEndOfSession(error: unknown): boolean {
  return error instanceof Error && END_OF_SESSION.test(error.name);
}

export function installIdentity(adapter: Identity) {
  Object.assign(identity, adapter);
}
