import { useEffect } from 'react';
import { LoginScreen } from '@/features/account/login/login-screen';
import { LoginWelcomeScreen } from '@/features/account/login/login-welcome-screen';
import { ResetPasswordScreen } from '@/features/account/login/reset-password-screen';
import { SignInScreen } from '@/features/account/login/sign-in-screen';
import { SignUpScreen } from '@/features/account/login/sign-up-screen';
import type { LoginRoutes as Routes } from '@/foundation/routes';
import { authService } from '@/services/mobile-auth/auth-service';
import { ScreenStack, type ScreensOf } from './screen-stack';

const SCREENS: ScreensOf<keyof Routes> = {
  'Login/index': LoginScreen,
  LoginWelcome: LoginWelcomeScreen,
  LoginSignUp: SignUpScreen,
  LoginSignIn: SignInScreen,
  LoginResetPassword: ResetPasswordScreen,
};

export function LoginRoutes() {
  useEffect(() => forgetPasswords, []);
  return <ScreenStack screens={SCREENS} />;
}

/** Whoever holds the phone next could read them there. */
function forgetPasswords() {
  authService.setLoginPassword('');
  authService.setLoginConfirmPassword('');
}
