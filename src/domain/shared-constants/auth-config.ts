import type { IdentityConfig } from '@/platform/identity/identity';
import { settings } from '@/settings';

/** Opens the app again after a visit to the sign-in pages. */
const appUrl = 'rarudeduvo://';

export const authConfig: IdentityConfig = {
  userPoolId: settings.userPoolId,
  appClientId: settings.appClientId,
  signInHost: settings.signInHost,
  scopes: ['email', 'openid', 'profile', 'aws.cognito.signin.user.admin'],
  redirectSignIn: [appUrl],
  redirectSignOut: [appUrl],
  responseType: 'code',
};
