import { userQuery } from '@/data-access/user/user-query';
import { type AuthFormState, authStore, type LoginForm } from './auth-store';
import { isSameAttempt } from './is-same-attempt';

export class AuthQuery {
  readonly user$ = userQuery.user$;
  readonly userConsent$ = userQuery.consent$;

  readonly consentsUnderWay$ = authStore.select(({ consentsUnderWay }) => consentsUnderWay);

  readonly showDeleteUserModal$ = authStore.select(({ ui }) => ui.showDeleteUserModal);
  readonly showConsentAlert$ = authStore.select(({ ui }) => ui.showConsentAlert);
  readonly showExternalLinkModal$ = authStore.select(({ ui }) => ui.showExternalLinkModal);
  readonly deletionPending$ = authStore.select(({ deletionPending }) => deletionPending);

  readonly loginEmail$ = authStore.select(({ login }) => login.email);
  readonly loginPassword$ = authStore.select(({ login }) => login.password);
  readonly loginConfirmPassword$ = authStore.select(({ login }) => login.confirmPassword);
  readonly loginIsEmailInvalid$ = authStore.select(({ login }) => login.isEmailInvalid);
  readonly loginError$ = authStore.select(({ login }) => login.error);
  readonly loginInitiatedSignUp$ = authStore.select(({ login }) => login.initiatedSignUp);
  readonly loginIntiatedResetPassword$ = authStore.select(({ login }) => login.intiatedResetPassword);

  readonly loginCanSignIn$ = authStore.select(({ login }) => canSignIn(login));
  readonly loginCanSignUp$ = authStore.select(
    ({ login }) => canSignIn(login) && login.confirmPassword !== '',
  );
  readonly loginCanResetPassword$ = authStore.select(
    ({ login }) => !login.isEmailInvalid && login.email !== '',
  );

  readonly loginIsSigningIn$ = isUnderWay('signIn');
  readonly loginIsSigningUp$ = isUnderWay('signUp');
  readonly loginIsResettingPassword$ = isUnderWay('resetPassword');
}

/** Whatever was typed since has not been sent. */
function isUnderWay(form: LoginForm) {
  return authStore.select(({ login, underWay }) => isSameAttempt(underWay[form], login));
}

/** What was typed is right, and works as soon as the link in the mail has been pressed. */
export const AWAITS_MAIL = 'CONFIRM_SIGN_UP';

function canSignIn({ error, isEmailInvalid, email, password }: AuthFormState) {
  return (!error || error === AWAITS_MAIL) && !isEmailInvalid && email !== '' && password !== '';
}

export const authQuery = new AuthQuery();
