import { createListeners } from '../listeners';
import type { AuthEvent, AuthUser, Identity, UserAttributes } from './identity';

type Account = { password: string; attributes: UserAttributes };

/** An identity service with accounts for this run only. */
export function createMemoryIdentity(accounts: Record<string, Account> = {}): Identity {
  const held = new Map(Object.entries(accounts));
  const events = createListeners<{ payload: { event: AuthEvent } }>();
  let user: AuthUser | undefined;

  const accountOf = (username: string) => {
    const account = held.get(username);
    if (!account) throw refusal('UserNotFoundException', 'User does not exist.');
    return account;
  };
  const currentUser = () => {
    if (!user)
      throw refusal('UserUnAuthenticatedException', 'User needs to be authenticated to call this API.');
    return user;
  };
  const setPassword = (username: string, password: string) => {
    held.set(username, { ...accountOf(username), password });
  };

  return {
    configure: () => {},
    fetchAuthSession: async () => (user ? { tokens: { accessToken: `token-of-${user.userId}` } } : {}),
    getCurrentUser: async () => currentUser(),
    fetchUserAttributes: async () => accountOf(currentUser().username).attributes,
    signIn: async ({ username, password }) => {
      if (held.get(username)?.password !== password) {
        throw refusal('NotAuthorizedException', 'Incorrect username or password.');
      }
      user = { userId: accountOf(username).attributes.sub ?? username, username };
      events.notify({ payload: { event: 'signedIn' } });
      return { isSignedIn: true, nextStep: { signInStep: 'DONE' } };
    },
    signInWithRedirect: async () => {},
    signUp: async ({ username, password }) => {
      if (held.has(username)) throw refusal('UsernameExistsException', 'User already exists');
      held.set(username, { password, attributes: { sub: username, email: username } });
      return { isSignUpComplete: true };
    },
    confirmSignUp: async () => ({ isSignUpComplete: true }),
    resendSignUpCode: async () => {},
    resetPassword: async () => ({ isPasswordReset: false }),
    confirmResetPassword: async ({ username, newPassword }) => setPassword(username, newPassword),
    updatePassword: async ({ newPassword }) => setPassword(currentUser().username, newPassword),
    signOut: async () => {
      user = undefined;
      events.notify({ payload: { event: 'signedOut' } });
    },
    listen: (_channel, listener) => events.add(listener),
  };
}

function refusal(name: string, message: string) {
  return Object.assign(new Error(message), { name });
}
