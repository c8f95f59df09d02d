/*
 * Runs the real Amplify client against a server on this machine, to show that the sample identity
 * service answers as the client expects. `start` brings up the server and points Amplify at it;
 * mails are read from the spied `console.log`, where `latestLink` finds the newest link. All tests
 * share one server, one folder of accounts and Amplify's signed-in user, so each has to sign out
 * or delete its user before the next signs in.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Amplify } from 'aws-amplify';
import {
  confirmResetPassword,
  confirmSignUp,
  deleteUser,
  fetchAuthSession,
  fetchUserAttributes,
  getCurrentUser,
  resetPassword,
  signIn,
  signOut,
  signUp,
  updatePassword,
} from 'aws-amplify/auth';
import { ConsoleLogger } from 'aws-amplify/utils';
import { createServer } from '../server';
import { createWorld } from '../world/create-world';

// It warns of every address that is not the real one.
ConsoleLogger.LOG_LEVEL = 'ERROR';

/**
 * The capital letter shows that the email comes back as it was typed.
 */
const EMAIL = 'Ida@mail.example';
const PASSWORD = 'hemmelig1';

let server: Awaited<ReturnType<typeof createServer>>;
let address: string;
/**
 * Made once, outside `start`, so that a restarted server finds the accounts of the one before.
 */
const folder = mkdtempSync(join(tmpdir(), 'accounts-'));
const world = createWorld();
const printed = jest.spyOn(console, 'log').mockImplementation(() => {});

async function start() {
  // Port 0 lets the system choose a free port. It may change with a restart, so Amplify is
  // configured anew each time.
  server = await createServer({ port: 0, host: '127.0.0.1', dataFolder: folder, world });
  address = server.listeningOrigin;
  Amplify.configure({
    Auth: {
      Cognito: {
        userPoolId: 'eu-north-1_Sample001',
        userPoolClientId: 'sampleclient',
        userPoolEndpoint: `${address}/identity`,
      },
    },
  });
}

beforeAll(start);

afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
  printed.mockRestore();
});

/**
 * This flow sends the password itself, where Amplify would by default use SRP.
 */
const passwordSignIn = (password = PASSWORD, username = EMAIL) =>
  signIn({ username, password, options: { authFlowType: 'USER_PASSWORD_AUTH' } });

/** The link that a person would click in the mail. */
const latestLink = () => new URL(String(printed.mock.lastCall?.[0]).match(/http\S+/)?.[0] ?? '');

it('takes a user from sign-up to deletion', async () => {
  const { isSignUpComplete } = await signUp({ username: EMAIL, password: PASSWORD });
  expect(isSignUpComplete).toBe(false);
  // Amplify turns the refusal of an unconfirmed user into a next step instead of throwing.
  expect((await passwordSignIn()).nextStep.signInStep).toBe('CONFIRM_SIGN_UP');
  await expect(resetPassword({ username: EMAIL })).rejects.toMatchObject({
    name: 'InvalidParameterException',
  });

  expect(await (await fetch(latestLink())).text()).toContain('Din profil er bekræftet');
  expect(await passwordSignIn()).toEqual({ isSignedIn: true, nextStep: { signInStep: 'DONE' } });
  const user = await getCurrentUser();
  expect(await fetchUserAttributes()).toMatchObject({ sub: user.userId, email: EMAIL });

  // A new server on the same folder must still know the account, its session and the secret that
  // signs tokens, or the refresh below would fail.
  await server.close();
  await start();
  const before = (await fetchAuthSession()).tokens;
  const after = (await fetchAuthSession({ forceRefresh: true })).tokens;
  expect(after?.accessToken.payload.sub).toBe(user.userId);
  // Both tokens may be made within the same second; their `jti` sets them apart.
  expect(after?.accessToken.toString()).not.toBe(before?.accessToken.toString());

  await updatePassword({ oldPassword: PASSWORD, newPassword: 'hemmelig2' });
  await signOut();
  // The token's hour isn't over, so it is the ended session that makes the server refuse it.
  expect(await getUser(after?.accessToken.toString())).toMatchObject({ __type: 'NotAuthorizedException' });
  await expect(passwordSignIn(PASSWORD)).rejects.toMatchObject({ name: 'NotAuthorizedException' });

  await passwordSignIn('hemmelig2');
  await deleteUser();
  // A deleted user gets the same error as one with a wrong password.
  await expect(passwordSignIn('hemmelig2')).rejects.toMatchObject({ name: 'NotAuthorizedException' });
});

it('lets people in from another provider only where they set out', async () => {
  const visit = (returnTo: string) => {
    const query = { identity_provider: 'Google', redirect_uri: returnTo, code_challenge: 'of-another-app' };
    // Redirects aren't followed, so the code can be read from the `location` header.
    return fetch(`${address}/identity/oauth2/authorize?${new URLSearchParams(query)}`, {
      method: 'POST',
      body: new URLSearchParams({ email: EMAIL }),
      redirect: 'manual',
    });
  };
  expect((await visit('http://elsewhere.example/')).status).toBe(404);

  const link = new URL((await visit(`${address}/`)).headers.get('location') ?? '');
  // The verifier doesn't belong to the challenge that was sent on the way in, so the code must not
  // be exchanged for tokens.
  const body = new URLSearchParams({ code: link.searchParams.get('code') ?? '', code_verifier: 'mine' });
  const tokens = await fetch(`${address}/identity/oauth2/token`, { method: 'POST', body });
  expect(await tokens.json()).toEqual({ error: 'invalid_grant' });
});

/**
 * Asks without Amplify, which has dropped its tokens after signing out and couldn't send an old
 * one.
 */
async function getUser(AccessToken: string | undefined) {
  const answer = await fetch(`${address}/identity`, {
    method: 'POST',
    headers: {
      'content-type': 'application/x-amz-json-1.1',
      'x-amz-target': 'AWSCognitoIdentityProviderService.GetUser',
    },
    body: JSON.stringify({ AccessToken }),
  });
  return answer.json();
}

describe('with a confirmed user', () => {
  const username = 'bo@mail.example';

  beforeAll(async () => {
    await signUp({ username, password: PASSWORD });
    // Takes the code out of the link and confirms through the client, where the first test opened
    // the page.
    const code = latestLink().searchParams.get('code') ?? '';
    await confirmSignUp({ username, confirmationCode: code });
  });

  it('sets a new password on the page behind the link, once', async () => {
    const { isPasswordReset } = await resetPassword({ username });
    expect(isPasswordReset).toBe(false);
    const link = latestLink();
    const submit = async (password: string, repeated = password) => {
      const answer = await fetch(link, { method: 'POST', body: new URLSearchParams({ password, repeated }) });
      return answer.text();
    };

    // Opening the page and the two refused attempts after it leave the code usable; only the
    // change that succeeds uses it up, as the last attempt shows.
    expect(await (await fetch(link)).text()).toContain('Gentag adgangskode');
    expect(await submit('nytkodeord', 'nytkodeor')).toContain('Kodeordene er ikke ens');
    expect(await submit('kort')).toContain('Kodeord skal være minimum 8 tegn');
    expect(await submit('nytkodeord')).toContain('Din adgangskode er ændret');
    expect(await submit('etandetkodeord')).toContain('Linket virker ikke længere');

    await expect(passwordSignIn(PASSWORD, username)).rejects.toMatchObject({
      name: 'NotAuthorizedException',
    });
    expect((await passwordSignIn('nytkodeord', username)).isSignedIn).toBe(true);
    // Amplify refuses a sign-in while somebody is still signed in.
    await signOut();
  });

  it('lets nobody in who has to set a new password first', async () => {
    const email = 'eva@mail.example';
    // No client call can demand a new password, so the account is made through the server's
    // control route.
    await fetch(`${address}/control/accounts`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ email, password: PASSWORD, mustResetPassword: true }),
    });
    expect((await passwordSignIn(PASSWORD, email)).nextStep.signInStep).toBe('RESET_PASSWORD');
    await resetPassword({ username: email });
    const confirmationCode = latestLink().searchParams.get('code') ?? '';
    // Setting the password also clears the demand for a new one, so the same sign-in now succeeds.
    await confirmResetPassword({ username: email, confirmationCode, newPassword: 'nytkodeord' });
    expect((await passwordSignIn('nytkodeord', email)).isSignedIn).toBe(true);
    await signOut();
  });

  // Each attempt is a function, so its request starts inside its own test. The first differs from
  // the existing user only in capitals, which must not make a second account.
  it.each([
    ['UsernameExistsException', () => signUp({ username: 'BO@mail.example', password: PASSWORD })],
    ['InvalidPasswordException', () => signUp({ username: 'ny@mail.example', password: 'kort' })],
    ['InvalidParameterException', () => signUp({ username: 'ingen adresse', password: PASSWORD })],
    [
      'CodeMismatchException',
      () => confirmResetPassword({ username, confirmationCode: 'gæt', newPassword: PASSWORD }),
    ],
    ['NotAuthorizedException', () => passwordSignIn(PASSWORD, 'ukendt@mail.example')],
  ])('refuses with %s', async (name, attempt) => {
    await expect(attempt()).rejects.toMatchObject({ name });
  });
});
