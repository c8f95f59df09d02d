// Before the services, which listen to the identity service from the moment they are made.
import '../../../sample-backend/accounts-for-tests';

import { filter, firstValueFrom, map } from 'rxjs';
import type { KnownConsent } from '@/api-client/records/user';
import { UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { userStore } from '@/data-access/user/user-store';
import { usersService } from '@/data-access/user/users-service';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { installForeground } from '@/platform/foreground/foreground';
import { reset } from '@/state/entity-store';
import { openAccountsOf } from '../../../sample-backend/accounts-for-tests';
import { settled } from '../../../sample-backend/settled-for-tests';
import { startForTests } from '../../../sample-backend/start-for-tests';
import { authQuery } from './auth-query';
import { authService } from './auth-service';
import { authStore } from './auth-store';

let backend: Awaited<ReturnType<typeof startForTests>>;
let createAccount: ReturnType<typeof openAccountsOf>;
const showSuccess = jest.spyOn(toastsService, 'showSuccess').mockImplementation();
const showError = jest.spyOn(toastsService, 'showError').mockImplementation();
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
const navigate = jest.spyOn(navigationRef, 'dispatch').mockImplementation();

beforeAll(async () => {
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  backend = await startForTests();
  createAccount = openAccountsOf(backend);
});
afterAll(() => backend.close());

beforeEach(async () => {
  await backend.reset();
  authStore.update(reset());
  jest.clearAllMocks();
});
afterEach(async () => {
  await backend.reset();
  await firstValueFrom(usersService.signOut());
});

describe('the form', () => {
  it.each([
    [{ email: 'ida@mail.example' }, { reset: true }],
    [
      { email: 'ida@mail.example', password: 'hemmelig1' },
      { reset: true, signIn: true },
    ],
    [
      { email: 'ida@mail.example', password: 'hemmelig1', confirmPassword: 'hemmelig1' },
      { reset: true, signIn: true, signUp: true },
    ],
    [{ email: 'ida@mail', password: 'hemmelig1', confirmPassword: 'hemmelig1' }, {}],
    [{ email: 'ida@mail.example', password: 'hemmelig1', confirmPassword: 'Hemmelig1' }, { reset: true }],
  ])('%j can be sent as %j once its fields are left', async (fields, expected) => {
    type(fields);
    authService.validateLoginEmail();
    if ('confirmPassword' in fields) authService.validatePasswords();
    expect(await canDo()).toEqual({ reset: false, signIn: false, signUp: false, ...expected });
  });

  it('forgives a mistake as soon as it is being mended', async () => {
    type({ email: 'ida@', password: 'hemmelig1', confirmPassword: 'hemmelig2' });
    authService.validateLoginEmail();
    authService.validatePasswords();
    authService.setLoginConfirmPassword('hemmelig1');
    expect(authStore.value.login).toMatchObject({ error: null, isEmailInvalid: true });
    authService.setLoginEmail('ida@mail.example');
    expect(await canDo()).toEqual({ reset: true, signIn: true, signUp: true });
  });
});

it.each([
  ['a wrong password', { password: 'forkert1' }, () => authService.signInWithEmail(), /^Incorrect/],
  ['a taken email', {}, () => authService.signUp(), /^UsernameExistsException$/],
  [
    'a short password',
    { email: 'ny@mail.example', ...twice('kort') },
    () => authService.signUp(),
    /^InvalidP/,
  ],
  ['two passwords', { confirmPassword: 'hemmelig2' }, () => authService.signUp(), /^PASSWORD_CONFIRM$/],
])('refuses %s, and keeps what was typed', async (_, change, send, expected) => {
  const { email, password } = await createAccount();
  const fields = { email, ...twice(password), ...change };
  type(fields);
  send();
  expect(await firstValueFrom(authQuery.loginError$.pipe(filter(Boolean)))).toMatch(expected);
  expect(authStore.value.login).toMatchObject(fields);
  expect(userStore.value.isLoading).toBe(false);
  expect(navigate).not.toHaveBeenCalled();
});

it.each([
  ['a lost connection', { cut: true }, 'Vi mistede forbindelsen'],
  ['a service that is out of order', { status: 503, body: '<html>503</html>' }, 'Vi har tekniske problemer'],
  ['a service with too much to do', { status: 429 }, 'Vi har tekniske problemer'],
])('blames %s on nothing that was typed', async (_, trouble, title) => {
  type(await createAccount());
  await backend.disturb({ path: '/identity/InitiateAuth', ...trouble });
  authService.signInWithEmail();
  await firstValueFrom(userQuery.isLoading$.pipe(filter((isLoading) => !isLoading)));
  await settled();
  expect(showError.mock.calls).toEqual([[expect.objectContaining({ title })]]);
  expect(await canDo()).toMatchObject({ signIn: true });
});

it('keeps the late answer to an abandoned attempt out of the next form', async () => {
  type({ ...(await createAccount()), password: 'forkert1' });
  authService.signInWithEmail();
  type({ email: '', password: '' });
  await settled();
  expect(authStore.value.login.error).toBeNull();
});

it.each([
  ['signing up', '/identity/SignUp', () => authService.signUp(), authQuery.loginIsSigningUp$],
  [
    'asking for a new password',
    '/identity/ForgotPassword',
    () => authService.resetPassword(),
    authQuery.loginIsResettingPassword$,
  ],
])(
  'says of a corrected email nothing that %s with the mistyped one has led to',
  async (_, path, send, isSending$) => {
    await backend.disturb({ path, delayMs: 50 });
    type({ email: 'adi@mail.example', ...twice('hemmelig1') });
    send();
    expect(await firstValueFrom(isSending$)).toBe(true);
    type({ email: 'ida@mail.example' });
    expect(await firstValueFrom(isSending$)).toBe(false);
    await settled();
    expect(authStore.value.login).toMatchObject({
      error: null,
      initiatedSignUp: false,
      intiatedResetPassword: false,
    });
  },
);

it('waits for the mail after a sign-up, and says so when someone signs in before it', async () => {
  type({ email: 'mail-venter@mail.example', ...twice('hemmelig1') });
  authService.signUp();
  await firstValueFrom(authQuery.loginInitiatedSignUp$.pipe(filter(Boolean)));
  authService.signInWithEmail();
  expect(await firstValueFrom(authQuery.loginError$.pipe(filter(Boolean)))).toBe('CONFIRM_SIGN_UP');
  await settled();
  expect((await backend.requests()).filter(({ path }) => path.includes('Resend'))).toEqual([]);
  // Whoever comes back from the mail presses the same button again.
  expect(await canDo()).toMatchObject({ signIn: true });
});

it.each([
  ['sign in', 'CONFIRM_SIGN_UP', () => authService.signInWithEmail()],
  ['get a new password', 'InvalidParameterException', () => authService.resetPassword()],
])(
  'sends the mail that confirms a profile once more to whoever has lost it and wants to %s',
  async (_, error, send) => {
    const email = `${error}@mail.example`;
    const showSuccess = jest.spyOn(toastsService, 'showSuccess').mockClear();
    // Before the app was started.
    await firstValueFrom(usersService.signUp(email, 'hemmelig1'));
    type({ email, password: 'hemmelig1' });
    for (let press = 0; press < 2; press++) {
      send();
      await settled();
    }
    expect(authStore.value.login.error).toBe(error);
    expect(showSuccess.mock.calls).toEqual(
      Array(2).fill([{ title: 'Der sendes en mail til dig', message: '' }]),
    );
    const countMails = async () => {
      const mails: { to: string }[] = await (await fetch(`${backend.origin}/control/mails`)).json();
      return mails.filter(({ to }) => to === email).length;
    };
    expect(await countMails()).toBe(2);

    // That one may be lost as well, and phones keep the app for days.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
    send();
    await settled();
    clock.mockRestore();
    expect(await countMails()).toBe(3);
  },
);

it('creates one account for two presses, and does not call its email taken', async () => {
  await backend.disturb({ path: '/identity/SignUp', delayMs: 50 });
  type({ email: 'to-tryk@mail.example', ...twice('hemmelig1') });
  authService.signUp();
  authService.signUp();
  await firstValueFrom(authQuery.loginInitiatedSignUp$.pipe(filter(Boolean)));
  await settled();
  expect(authStore.value.login.error).toBeNull();
  const asked = await backend.requests();
  expect(asked.filter(({ path }) => path === '/identity/SignUp')).toHaveLength(1);
});

it('shows only the failure of the last of two attempts', async () => {
  const { email } = await createAccount();
  await backend.disturb({ path: '/identity/InitiateAuth', delayMs: 100, times: 1 });
  type({ email: 'ingen@mail.example', password: 'forkert1' });
  authService.signInWithEmail();
  type({ email, password: 'hemmelig1' });
  authService.signInWithEmail();
  await signedIn();
  await settled();
  expect(authStore.value.login.error).toBeNull();
});

it('finds the user once there is a connection, though there was none at start', async () => {
  const { email } = await signIn();
  const connection = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('fetch failed'));
  userStore.update(reset());
  await settled();
  connection.mockRestore();
  expect(userStore.value.status).toBe(UserStatus.Pending);
  await signedIn();
  expect(userStore.value.user).toMatchObject({ email });
});

it('leads a user who has signed in onwards, and nobody who signs out', async () => {
  await signIn();
  expect(navigate.mock.calls).toMatchObject([[{ payload: { name: 'OnboardingIntro' } }]]);
  await firstValueFrom(usersService.signOut());
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('leaves the next user nothing of the last one in the form', async () => {
  await signIn();
  expect(authStore.value.login.password).not.toBe('');
  await firstValueFrom(usersService.signOut());
  expect(authStore.value.login).toMatchObject({ email: '', password: '' });
});

it('knows after every sign-out that nobody is signed in', async () => {
  for (let round = 0; round < 2; round++) {
    await signIn();
    await firstValueFrom(usersService.signOut());
    await firstValueFrom(userQuery.status$.pipe(filter((status) => status === UserStatus.Anonymous)));
  }
});

describe('consent', () => {
  const GIVEN = { searches: true, favorites: true };

  it('stays withdrawn when both consents are withdrawn in a row', async () => {
    await signIn();
    await consentIs({ searches: false, favorites: false });
    authService.updateUserConsent(GIVEN);
    await consentIs(GIVEN);

    await backend.disturb({ method: 'PUT', path: '/user/profile', delayMs: 50, times: 1 });
    authService.updateUserConsent({ searches: false });
    authService.updateUserConsent({ favorites: false });
    await consentIs({ searches: false, favorites: false });
    const { consent } = await firstValueFrom(usersService.getUser());
    expect(consent).toEqual({ searches: false, favorites: false });
  });

  it('stays as it was when an update fails, and can be changed later', async () => {
    await signIn();
    await consentIs({ searches: false, favorites: false });
    await backend.disturb({ method: 'PUT', path: '/user/profile', status: 500, times: 1 });
    authService.updateUserConsent(GIVEN);
    // As a double tap does.
    authService.updateUserConsent({ favorites: true });
    authService.updateUserConsent({ favorites: true });
    await consentIs({ searches: false, favorites: true });
    await settled();
    expect(showError.mock.calls).toEqual([[{ title: 'Fejl', message: 'Kunne ikke opdatere samtykke!' }]]);
    expect(showSuccess.mock.calls).toEqual([[{ title: 'Samtykke opdateret', message: '' }]]);
  });

  it('is read on the next screen when it could not be read at the sign-in, and not changed before', async () => {
    await backend.disturb({ method: 'GET', path: '/user/profile', status: 500 });
    await signIn();
    authService.updateUserConsent({ favorites: true });
    await settled();
    expect(userStore.value.consent).toBeUndefined();
    expect(showError).toHaveBeenCalledTimes(1);

    await backend.reset();
    appService.setCurrentScreen('MoreConsent');
    await consentIs({ searches: false, favorites: false });
  });

  it('stays as another device has left it when the other one is changed here', async () => {
    await signIn();
    await consentIs({ searches: false, favorites: false });
    authService.updateUserConsent(GIVEN);
    await consentIs(GIVEN);
    await putConsentElsewhere({ searches: false, favorites: true });
    authService.updateUserConsent({ favorites: false });
    await consentIs({ searches: false, favorites: false });

    await putConsentElsewhere(GIVEN);
    appService.setCurrentScreen('More/index');
    appService.setCurrentScreen('MoreConsent');
    await consentIs(GIVEN);
  });

  it('is what another device has made of it when people come back to the app', async () => {
    const returns: (() => void)[] = [];
    installForeground({
      onReturn: (listener) => {
        returns.push(listener);
        return () => {};
      },
    });
    await signIn();
    await consentIs({ searches: false, favorites: false });
    const told = jest.fn();
    const listening = userQuery.consent$.subscribe(told);
    for (const comeBack of returns) comeBack();
    await settled();
    // An unchanged one asks nobody again who did not want to be asked.
    expect(told).toHaveBeenCalledTimes(1);
    await putConsentElsewhere(GIVEN);
    for (const comeBack of returns) comeBack();
    await consentIs(GIVEN);
    listening.unsubscribe();
  });

  it('is what the backend has, or people are told, when answers get lost', async () => {
    await signIn();
    await consentIs({ searches: false, favorites: false });
    loseAnswers('PUT');
    authService.updateUserConsent({ searches: true });
    await consentIs({ searches: true, favorites: false });
    await settled();
    expect(showError).not.toHaveBeenCalled();

    // Not even a look at the profile tells that the consent is withdrawn.
    loseAnswers('PUT', 'GET');
    authService.updateUserConsent({ searches: false });
    await settled();
    expect(showError).toHaveBeenCalledTimes(1);
    expect(userStore.value.consent).toEqual({ searches: true, favorites: false });
    authService.updateUserConsent({ searches: true });
    await settled();
    expect(await firstValueFrom(usersService.getUser())).toMatchObject({
      consent: { searches: true, favorites: false },
    });
  });

  it.each([
    ['neither', null],
    ['one', { favorites: true, searches: null }],
  ])('is not withdrawn when the profile tells of %s and the other one is changed', async (_, consent) => {
    const account = await signIn();
    authService.updateUserConsent(GIVEN);
    await consentIs(GIVEN);
    await firstValueFrom(usersService.signOut());
    await backend.disturb({ method: 'GET', path: '/user/profile', body: { consent } });
    await signIn(account);
    await consentIs(consent ? { favorites: true } : {});
    authService.updateUserConsent({ favorites: false });
    // Alerts of saved searches end with a consent that is false.
    await consentIs({ favorites: false });
    await backend.reset();
    expect(await firstValueFrom(usersService.getUser())).toMatchObject({
      consent: { searches: true, favorites: false },
    });
  });

  it('leads to the login when the session has run out', async () => {
    await signIn();
    await settled();
    navigate.mockClear();
    const inTwoMonths = Date.now() + 60 * 24 * 60 * 60 * 1000;
    const clock = jest.spyOn(Date, 'now').mockReturnValue(inTwoMonths);
    authService.updateUserConsent({ favorites: true });
    await settled();
    clock.mockRestore();
    expect(JSON.stringify(navigate.mock.calls)).toContain('"Login"');
  });

  it('never passes from one user to the next', async () => {
    await signIn();
    await consentIs({ searches: false, favorites: false });
    authService.updateUserConsent(GIVEN);
    await consentIs(GIVEN);

    // The session ends without the user having asked for it, and the next one's consent cannot be read.
    const body = { __type: 'NotAuthorizedException', message: 'Access Token has been revoked' };
    await backend.disturb({ path: '/identity/GetUser', status: 400, body, times: 1 });
    await firstValueFrom(usersService.fetchUser()).catch(() => {});
    await backend.disturb({ method: 'GET', path: '/user/profile', status: 500 });
    await signIn();
    authService.updateUserConsent({ favorites: false });
    await settled();
    const asked = await backend.requests();
    expect(userStore.value.consent).toBeUndefined();
    expect(asked.filter(({ method }) => method === 'PUT')).toHaveLength(1);
  });
});

function type(fields: { email?: string; password?: string; confirmPassword?: string }) {
  if (fields.email !== undefined) authService.setLoginEmail(fields.email);
  if (fields.password !== undefined) authService.setLoginPassword(fields.password);
  if (fields.confirmPassword !== undefined) authService.setLoginConfirmPassword(fields.confirmPassword);
}

function twice(password: string) {
  return { password, confirmPassword: password };
}

async function canDo() {
  return {
    reset: await firstValueFrom(authQuery.loginCanResetPassword$),
    signIn: await firstValueFrom(authQuery.loginCanSignIn$),
    signUp: await firstValueFrom(authQuery.loginCanSignUp$),
  };
}

async function signIn(account?: { email: string; password: string }) {
  const used = account ?? (await createAccount());
  type(used);
  authService.signInWithEmail();
  await firstValueFrom(
    userQuery.user$.pipe(
      map((user) => user?.email),
      filter((email) => email === used.email),
    ),
  );
  return used;
}

/** As another device of the same user does. */
async function putConsentElsewhere(consent: KnownConsent) {
  const { tokens } = await firstValueFrom(usersService.getSession());
  await fetch(`${backend.origin}/user/profile`, {
    method: 'PUT',
    headers: { Authorization: `Bearer ${tokens?.accessToken}`, 'Content-Type': 'application/json' },
    body: JSON.stringify({ consent }),
  });
}

/** The backend does what it is asked, and nobody hears of it: of the next request of each kind, in this order. */
function loseAnswers(...methods: string[]) {
  const { fetch: send } = globalThis;
  const connection = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    const answer = await send(url, options);
    if (options?.method !== methods[0]) return answer;
    methods.shift();
    if (methods.length === 0) connection.mockRestore();
    throw new TypeError('fetch failed');
  });
}

function signedIn() {
  return firstValueFrom(userQuery.status$.pipe(filter((status) => status === UserStatus.LoggedIn)));
}

function consentIs(expected: KnownConsent) {
  return firstValueFrom(
    userQuery.consent$.pipe(
      filter(
        (consent) =>
          consent !== undefined &&
          consent.searches === expected.searches &&
          consent.favorites === expected.favorites,
      ),
    ),
  );
}
