/*
 * Sends real requests from the factories to a small server on this machine, so that headers and
 * paths are judged as they arrive, after the interceptors have run. The server notes each request
 * and answers with the current `status`. That status, the notes, the log spy and the identity are
 * shared, and are set back before each test.
 */
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { inspect } from 'node:util';
import { identity, installIdentity } from '@/platform/identity/identity';
import { createMemoryIdentity } from '@/platform/identity/memory-identity';
import { settings } from '@/settings';
import { createAddressesApi, createUsersApi } from './factories';

/**
 * These texts are distinctive, so that the last test can search for them in whatever was written.
 */
const KEY = 'key-of-the-app';
const PASSWORD = 'secret-of-anna';
const PUSH_TOKEN = 'token-of-the-phone';

let status = 200;
const received: IncomingMessage[] = [];
const backend = createServer((request, response) => {
  received.push(request);
  // Reads the body away unused, so that the request can come to its end.
  request.resume();
  response.writeHead(status, { 'Content-Type': 'application/json' }).end('{}');
});
const log = jest.spyOn(console, 'log').mockImplementation(() => {});

beforeAll(async () => {
  // Port 0 lets the system choose a free one, which is read back below.
  await new Promise<void>((listening) => backend.listen(0, '127.0.0.1', listening));
  const { port } = backend.address() as AddressInfo;
  // Changes the settings object in place. This must precede the first factory call, which copies
  // both values into its configuration.
  Object.assign(settings, { apiBasePath: `http://127.0.0.1:${port}`, apiKey: KEY });
});

beforeEach(() => {
  status = 200;
  received.length = 0;
  log.mockClear();
  // A new identity for each test, as one test signs in and another replaces the identity
  // altogether.
  installIdentity(createMemoryIdentity({ anna: { password: PASSWORD, attributes: { sub: 'anna' } } }));
});

afterAll(() => {
  // Connections kept alive would otherwise hold up the closing.
  backend.closeAllConnections();
  backend.close();
});

/** Header names as they came over the wire, so that one without a value counts too. */
function headerNames(request?: IncomingMessage) {
  // Raw headers alternate between name and value, so the even places are the names: `['Host', 'a',
  // 'X-API-Key', 'b']` gives `host` and `x-api-key`.
  return request?.rawHeaders.filter((_, index) => index % 2 === 0).map((name) => name.toLowerCase());
}

it('sends no authorization of any form while nobody is signed in', async () => {
  await createUsersApi().userFavoriteAddressPut({ addressID: '7' });
  expect(headerNames(received[0])).toContain('x-api-key');
  expect(headerNames(received[0])).not.toContain('authorization');
  expect(log).toHaveBeenCalledWith(
    'Failed to fetch JWT:',
    new Error('Failed to get token from auth session!'),
  );
});

it('sends the token of the signed-in user where the operation needs one, and only there', async () => {
  await identity.signIn({ username: 'anna', password: PASSWORD });
  const users = createUsersApi();
  await users.userProfile();
  await users.unsubscribeUserFavorite({ userHash: 'abc' });
  expect(received.map(({ headers }) => headers.authorization)).toEqual(['Bearer token-of-anna', undefined]);
  expect(received.map(({ headers }) => headers['x-api-key'])).toEqual([KEY, KEY]);
  expect(received.map(({ headers }) => headers['content-type'])).toEqual([undefined, undefined]);
  expect(log).not.toHaveBeenCalled();
});

// Both values are first encoded to `a%2Bb%2Fc`. Only the first URL contains `/address/`, as
// `/addresses/` doesn't match, and only its plus is turned back; the slash stays encoded.
it('leaves a plus sign as it is in look-ups under /address/ alone', async () => {
  await createAddressesApi().addressGstkvhx({ gstkvhx: 'a+b/c' });
  await createAddressesApi().addressesAddressID({ addressID: 'a+b/c' });
  expect(received.map(({ url }) => url)).toEqual(['/address/a+b%2Fc', '/addresses/a%2Bb%2Fc']);
});

it('keeps tokens, keys and passwords out of errors, answers and logs', async () => {
  await identity.signIn({ username: 'anna', password: PASSWORD });
  const putToken = () => createUsersApi().putUserToken({ userTokenBody: { token: PUSH_TOKEN } });
  const answer = await putToken();
  status = 403;
  // Turns the rejection into a value that can be searched below.
  const refusal = await putToken().catch((error) => error);
  expect(refusal).toMatchObject({ response: { status: 403, data: {} } });
  // Makes fetching the token fail with that same refusal, so that the error, with all it holds,
  // goes through the log as well.
  installIdentity({ ...identity, fetchAuthSession: () => Promise.reject(refusal) });
  await putToken().catch(() => {});
  expect(log).toHaveBeenCalledTimes(1);

  // Looks at each record in two ways: `inspect` also shows hidden properties at any depth, and
  // JSON shows what a reporter that serialises it would write.
  const written = [answer, refusal, log.mock.calls].map(
    (record) => inspect(record, { depth: null, showHidden: true }) + JSON.stringify(record),
  );
  // `token-of` is the start of both the session token and the push token.
  for (const secret of ['token-of', KEY, PASSWORD]) expect(written.join()).not.toContain(secret);
});
