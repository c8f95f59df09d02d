import type { Observable } from 'rxjs';
import type { UserConsent } from '@/api-client/records/user';
import type { User } from '@/data-access/user/user';
import { type UserQuery, userQuery } from '@/data-access/user/user-query';
import { type AuthFormState, type AuthStore, authStore } from './auth-store';

export class AuthQuery {
  readonly user$: Observable<User | undefined>;
  readonly userConsent$: Observable<UserConsent | undefined>;

  readonly showDeleteUserModal$: Observable<boolean>;
  readonly showConsentAlert$: Observable<boolean>;
  readonly showExternalLinkModal$: Observable<string | null>;
  readonly deletionPending$: Observable<boolean>;

  readonly loginEmail$: Observable<string>;
  readonly loginPassword$: Observable<string>;
  readonly loginConfirmPassword$: Observable<string>;
  readonly loginIsEmailInvalid$: Observable<boolean>;
  readonly loginError$: Observable<string | null>;
  readonly loginInitiatedSignUp$: Observable<boolean>;
  readonly loginIntiatedResetPassword$: Observable<boolean>;

  readonly loginCanSignIn$: Observable<boolean>;
  readonly loginCanSignUp$: Observable<boolean>;
  readonly loginCanResetPassword$: Observable<boolean>;

  constructor(store: AuthStore, userQuery: UserQuery) {
    this.user$ = userQuery.user$;
    this.userConsent$ = userQuery.consent$;

    this.showDeleteUserModal$ = store.select(({ ui }) => ui.showDeleteUserModal);
    this.showConsentAlert$ = store.select(({ ui }) => ui.showConsentAlert);
    this.showExternalLinkModal$ = store.select(({ ui }) => ui.showExternalLinkModal);
    this.deletionPending$ = store.select(({ deletionPending }) => deletionPending);

    this.loginEmail$ = store.select(({ login }) => login.email);
    this.loginPassword$ = store.select(({ login }) => login.password);
    this.loginConfirmPassword$ = store.select(({ login }) => login.confirmPassword);
    this.loginIsEmailInvalid$ = store.select(({ login }) => login.isEmailInvalid);
    this.loginError$ = store.select(({ login }) => login.error);
    this.loginInitiatedSignUp$ = store.select(({ login }) => login.initiatedSignUp);
    this.loginIntiatedResetPassword$ = store.select(({ login }) => login.intiatedResetPassword);

    this.loginCanSignIn$ = store.select(({ login }) => canSignIn(login));
    this.loginCanSignUp$ = store.select(({ login }) => canSignIn(login) && login.confirmPassword !== '');
    this.loginCanResetPassword$ = store.select(({ login }) => !login.isEmailInvalid && login.email !== '');
  }
}

function canSignIn({ error, isEmailInvalid, email, password }: AuthFormState) {
  return !error && !isEmailInvalid && email !== '' && password !== '';
}

export const authQuery = new AuthQuery(authStore, userQuery);
