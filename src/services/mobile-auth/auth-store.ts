import type { KnownConsent } from '@/api-client/records/user';
import type { UserProvider } from '@/data-access/user/user';
import { createStore } from '@/state/entity-store';

/** The one form behind signing in, creating a profile and asking for a new password. */
export type AuthFormState = {
  /** As typed. It is the user name at the identity service, too. */
  email: string;
  password: string;
  confirmPassword: string;
  /** Found when the field was last left. */
  isEmailInvalid: boolean;
  /** A code of the form's own, the step that a sign-in still needs, or what the identity service said. */
  error: string | null;
  intiatedResetPassword: boolean;
  initiatedSignUp: boolean;
};

/** What a form was sent with. */
export type LoginAttempt = Pick<AuthFormState, 'email' | 'password'> & { provider?: UserProvider };
export type LoginForm = 'signIn' | 'signUp' | 'resetPassword';

export type AuthState = {
  ui: {
    showDeleteUserModal: boolean;
    /** False once the user has closed the alert in this run. */
    showConsentAlert: boolean;
    /** The address that opens when the user agrees to leave the app. */
    showExternalLinkModal: string | null;
  };
  login: AuthFormState;
  /** What waits for the identity service. */
  underWay: Partial<Record<LoginForm, LoginAttempt>>;
  /** Changes that the backend has not answered yet. */
  consentsUnderWay: readonly KnownConsent[];
  deletionPending: boolean;
};

export const authInitialState: AuthState = {
  ui: { showDeleteUserModal: false, showConsentAlert: true, showExternalLinkModal: null },
  login: {
    email: '',
    password: '',
    confirmPassword: '',
    isEmailInvalid: false,
    error: null,
    intiatedResetPassword: false,
    initiatedSignUp: false,
  },
  underWay: {},
  consentsUnderWay: [],
  deletionPending: false,
};

/** Holds a password: never to be persisted or logged. Only the auth service writes it. */
export const authStore = createStore<AuthState>({ name: 'authMobile', initialState: authInitialState });
