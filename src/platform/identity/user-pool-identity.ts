import { Amplify } from 'aws-amplify';
import {
  confirmResetPassword,
  confirmSignUp,
  fetchAuthSession,
  fetchUserAttributes,
  getCurrentUser,
  resendSignUpCode,
  resetPassword,
  signIn,
  signInWithRedirect,
  signOut,
  signUp,
  updatePassword,
} from 'aws-amplify/auth';
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito';
import { ConsoleLogger, Hub } from 'aws-amplify/utils';
import {
  type AuthEvent,
  EVERY_AUTH_EVENT,
  type Identity,
  type IdentityConfig,
  isEndOfSession,
} from './identity';
import type { TokenStorage } from './token-storage';

// It warns of every endpoint that is not its own. Failures reach the caller anyway.
ConsoleLogger.LOG_LEVEL = 'ERROR';

type Options = {
  /** Where the user pool answers, unless in its own region. */
  endpoint?: string;
  /** Where the sign-in pages return to, unless to the addresses of the configuration. */
  returnTo?: string;
  /** Where the tokens are kept, unless among the app's settings. */
  tokenStorage?: TokenStorage;
};

/** The hosted identity service. The same client serves phones, browsers and Node. */
export function createUserPoolIdentity({ endpoint, returnTo, tokenStorage }: Options = {}): Identity {
  let markConfigured = () => {};
  const configured = new Promise<void>((resolve) => {
    markConfigured = resolve;
  });
  // Services ask for the user when they are created, which is before the entry configures them.
  const onceConfigured =
    <Input extends unknown[], Output>(call: (...input: Input) => Promise<Output>) =>
    async (...input: Input) => {
      await configured;
      return call(...input);
    };

  // Named here already: from the moment it is loaded, the package hears of those who come back from a provider's pages.
  const leaveForProvider = onceConfigured(signInWithRedirect);

  return {
    configure: (config) => {
      Amplify.configure(toAmplifyConfig(config, { endpoint, returnTo }));
      if (tokenStorage) cognitoUserPoolsTokenProvider.setKeyValueStorage(tokenStorage);
      markConfigured();
    },
    fetchAuthSession: onceConfigured(() => fetchAuthSession()),
    getCurrentUser: onceConfigured(() => getCurrentUser()),
    fetchUserAttributes: onceConfigured(() => fetchUserAttributes()),
    signIn: onceConfigured((credentials) =>
      signIn({ ...credentials, options: { authFlowType: 'USER_PASSWORD_AUTH' } }),
    ),
    signInWithRedirect: (input) => leaveForProvider(input).catch(passOverChangeOfMind),
    signUp: onceConfigured(signUp),
    confirmSignUp: onceConfigured(confirmSignUp),
    resendSignUpCode: onceConfigured(resendSignUpCode),
    resetPassword: onceConfigured(resetPassword),
    confirmResetPassword: onceConfigured(confirmResetPassword),
    updatePassword: onceConfigured(updatePassword),
    signOut: onceConfigured(() => signOut()),
    listen: (channel, listener) =>
      Hub.listen(
        channel,
        ({ payload }) => {
          const event = hasSessionEnded(payload) ? 'signedOut' : payload.event;
          if (isAuthEvent(event)) listener({ payload: { event } });
        },
        // All tabs of a browser share one session.
        { enableCrossTabEvents: true },
      ),
  };
}

function toAmplifyConfig(config: IdentityConfig, { endpoint, returnTo }: Options) {
  const { userPoolId, appClientId, signInHost, scopes, responseType } = config;
  return {
    Auth: {
      Cognito: {
        userPoolId,
        userPoolClientId: appClientId,
        ...(endpoint && { userPoolEndpoint: endpoint }),
        loginWith: {
          oauth: {
            domain: signInHost,
            scopes: [...scopes],
            redirectSignIn: returnTo ? [returnTo] : [...config.redirectSignIn],
            redirectSignOut: returnTo ? [returnTo] : [...config.redirectSignOut],
            responseType,
          },
        },
      },
    },
  };
}

/** Whoever closes another provider's pages has not been refused. */
function passOverChangeOfMind(error: Error) {
  if (error.message !== 'canceled') throw error;
}

/** The package then forgets the session, and tells nobody that the user is signed out. */
function hasSessionEnded({ event, data }: { event: string; data?: unknown }) {
  return event === 'tokenRefresh_failure' && isEndOfSession((data as { error?: unknown }).error);
}

function isAuthEvent(event: string): event is AuthEvent {
  return EVERY_AUTH_EVENT.some((known) => known === event);
}
