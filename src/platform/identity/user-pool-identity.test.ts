import { fetchAuthSession } from 'aws-amplify/auth';
import fastify from 'fastify';
import { type Account, Accounts } from '../../../sample-backend/identity/accounts';
import { IdentityService } from '../../../sample-backend/identity/identity-service';
import { Mailbox } from '../../../sample-backend/identity/mailbox';
import { registerIdentityRoutes } from '../../../sample-backend/identity/register-identity-routes';
import { withStandardFailures } from '../http/standard-failures';
import type { Identity, IdentityConfig } from './identity';
import { createTokenStorage, type TokenStorage } from './token-storage';
import { createUserPoolIdentity } from './user-pool-identity';

const CONFIG: IdentityConfig = {
  userPoolId: 'eu-north-1_Sample001',
  appClientId: 'sampleclient',
  signInHost: 'localhost',
  scopes: ['openid'],
  redirectSignIn: ['kalvora://'],
  redirectSignOut: ['kalvora://'],
  responseType: 'code',
};
const IDA = { username: 'ida@mail.example', password: 'hemmelig1' };

const server = fastify({ forceCloseConnections: true });
const service = new IdentityService(new Accounts(), new Mailbox());
let account: Account;
let identity: Identity;

beforeAll(async () => {
  registerIdentityRoutes(server, service);
  await server.listen({ port: 0, host: '127.0.0.1' });
  account = await service.createAccount(IDA.username, IDA.password);
  account.isConfirmed = true;
  identity = createUserPoolIdentity({ endpoint: `${server.listeningOrigin}/identity` });
});

afterAll(() => server.close());

it('answers what was asked before it was configured: an empty session, and no user', async () => {
  const session = identity.fetchAuthSession();
  const user = identity.getCurrentUser();
  identity.configure(CONFIG);
  expect((await session).tokens).toBeUndefined();
  await expect(user).rejects.toMatchObject({ name: 'UserUnAuthenticatedException' });
});

it('announces a sign-in and a sign-out before the call ends, and stays silent for a session that it finds', async () => {
  const events: string[] = [];
  const stop = identity.listen('auth', ({ payload }) => events.push(payload.event));

  await identity.signIn(IDA).then(() => events.push('sign-in ended'));
  expect(String((await identity.fetchAuthSession()).tokens?.accessToken)).toMatch(/^\w+\.\w+\./);

  const restarted = createUserPoolIdentity({ endpoint: `${server.listeningOrigin}/identity` });
  restarted.configure(CONFIG);
  expect(await restarted.fetchUserAttributes()).toMatchObject({ email: IDA.username });

  await identity.signOut().then(() => events.push('sign-out ended'));
  expect(events).toEqual(['signedIn', 'sign-in ended', 'signedOut', 'sign-out ended']);
  stop();
});

it('tells that a session has run out, and does not take a lost connection for that', async () => {
  await identity.signIn(IDA);
  const events: string[] = [];
  const stop = identity.listen('auth', ({ payload }) => events.push(payload.event));
  const renew = () => fetchAuthSession({ forceRefresh: true });

  const connection = jest.spyOn(globalThis, 'fetch').mockImplementation(
    withStandardFailures(async () => {
      // As a phone says it.
      throw new Error('fetch failed: The Internet connection appears to be offline.');
    }),
  );
  await expect(renew()).rejects.toThrow('network error');
  connection.mockRestore();
  expect(events).toEqual([]);

  account.sessions = [];
  expect((await renew()).tokens).toBeUndefined();
  expect(events).toEqual(['signedOut']);
  stop();
});

it('moves the login of an earlier version to the protected storage, where it stays until the sign-out', async () => {
  const settingsOfTheApp = new Map<string, string>();
  const secrets = new Map<string, string>();
  const start = (tokenStorage: TokenStorage) => {
    const started = createUserPoolIdentity({ endpoint: `${server.listeningOrigin}/identity`, tokenStorage });
    started.configure(CONFIG);
    return started;
  };
  const earlier = createMapStorage(settingsOfTheApp, '@MemoryStorage:');
  await start(earlier).signIn(IDA);

  const tokenStorage = createTokenStorage(createMapStorage(secrets), createMapStorage(settingsOfTheApp));
  const later = start(tokenStorage);
  expect(await later.fetchUserAttributes()).toMatchObject({ email: IDA.username });
  expect([...settingsOfTheApp.values()].join()).not.toMatch(/\w+\.\w+\.\w+/);
  expect([...secrets.keys()].filter((key) => !/^[\w.-]+$/.test(key))).toEqual([]);

  await later.signOut();
  expect(secrets.size).toBe(0);
  await expect(later.getCurrentUser()).rejects.toMatchObject({ name: 'UserUnAuthenticatedException' });
});

it('passes refusals on with the name that the service gave them', async () => {
  await expect(identity.signIn({ ...IDA, password: 'forkert1' })).rejects.toMatchObject({
    name: 'NotAuthorizedException',
    message: 'Incorrect username or password.',
  });
});

it('takes closed pages of another provider for no failure', async () => {
  const signInThat = (type: string) => {
    const options = { authSessionOpener: async () => ({ type, error: 'No browser' }) };
    return identity.signInWithRedirect({ provider: 'Google', ...{ options } });
  };
  // What the package asks for outside a phone, where it compares the page with the one to return to.
  const window = { location: { origin: 'kalvora:', pathname: '//' }, addEventListener: () => {} };
  Object.assign(globalThis, { window });
  await signInThat('canceled');
  await expect(signInThat('error')).rejects.toThrow('No browser');
  Reflect.deleteProperty(globalThis, 'window');
});

function createMapStorage(items: Map<string, string>, prefix = ''): TokenStorage {
  return {
    getItem: async (key) => items.get(prefix + key) ?? null,
    setItem: async (key, value) => void items.set(prefix + key, value),
    removeItem: async (key) => void items.delete(prefix + key),
    clear: async () => items.clear(),
  };
}
