import { settings } from '@/settings';
import type { Identity } from './identity';
import { withPlainSignInPages } from './plain-sign-in-pages';
import { createUserPoolIdentity } from './user-pool-identity';

export function createBrowserIdentity(): Identity {
  const { userPoolEndpoint, signInHost } = settings;
  const identity = createUserPoolIdentity({
    endpoint: userPoolEndpoint,
    returnTo: `${window.location.origin}/`,
  });
  const isSampleBackend = userPoolEndpoint === `http://${signInHost}`;
  return isSampleBackend ? withPlainSignInPages(identity, signInHost) : identity;
}
