import { UserProvider } from '@/data-access/user/user';
import { useAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-analytics';
import { authService } from '@/services/mobile-auth/auth-service';

const OPENED = { content: 'login_modal', params: { type: 'open' } };

/** Analytics hears of the press, whatever comes of the sign-in. */
export function useProviderSignIn() {
  const { loggedInEvent } = useAnalytics(OPENED);
  const signInWith = (provider: UserProvider) => () => {
    authService.signInWithProvider(provider);
    loggedInEvent(provider);
  };
  return {
    handleGoogleLogin: signInWith(UserProvider.Google),
    handleAppleLogin: signInWith(UserProvider.Apple),
    handleFacebookLogin: signInWith(UserProvider.Facebook),
  };
}
