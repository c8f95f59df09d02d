import { Amplify } from 'aws-amplify';
import { signInWithRedirect } from 'aws-amplify/auth';
import type { Identity } from './identity';

/**
 * The identity package reaches sign-in pages with a certificate only, which the sample backend's lack. With this
 * a browser uses them all the same.
 */
export function withPlainSignInPages(identity: Identity, host: string): Identity {
  const toPlain = (url: string) => url.replace(`https://${host}/`, `http://${host}/`);

  const send = window.fetch;
  window.fetch = (request, options) =>
    send(typeof request === 'string' ? toPlain(request) : request, options);

  return {
    ...identity,
    signInWithRedirect: ({ provider }) => {
      const authSessionOpener = async (url: string) => window.location.assign(toPlain(url));
      return signInWithRedirect({ provider, options: { authSessionOpener } });
    },
    signOut: async () => {
      // Without the pages in its configuration the package does not visit them to sign out there too.
      const config = Amplify.getConfig();
      const { loginWith, ...userPool } = config.Auth?.Cognito ?? {};
      Amplify.configure({ Auth: { Cognito: userPool } } as typeof config);
      await identity.signOut().finally(() => Amplify.configure(config));
    },
  };
}
