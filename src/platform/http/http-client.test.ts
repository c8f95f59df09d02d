import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { inspect } from 'node:util';
import { createHttpClient } from './http-client';

const client = createHttpClient({ timeoutMs: 5000 });
let server: Server;
let origin: string;
let answer: (request: IncomingMessage, response: ServerResponse) => void;

beforeAll(async () => {
  server = createServer((request, response) => answer(request, response));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

/** Answers with what came over the line. */
async function echo(request: IncomingMessage, response: ServerResponse) {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const { method, url, headers } = request;
  response.end(JSON.stringify({ method, url, headers, body: Buffer.concat(chunks).toString() }));
}

type Echo = { method: string; url: string; headers: Record<string, string>; body: string };

const answerWith =
  (status: number, body?: string) =>
  (_: IncomingMessage, response: ServerResponse): void => {
    response.writeHead(status).end(body);
  };

it.each([
  ['a text as it stands', 'PUT', '"sommerhus" ø', '"sommerhus" ø', undefined],
  ['a record as JSON', 'POST', { id: 7 }, '{"id":7}', 'application/json'],
  ['a deletion with a body', 'DELETE', '{"token":"x"}', '{"token":"x"}', undefined],
  ['no body and no type for it', 'PUT', undefined, '', undefined],
])('sends %s', async (_, method, data, body, type) => {
  answer = echo;
  const response = await client.request<Echo>({ url: `${origin}/a?q=1%2B2`, method, data });
  expect(response.data).toMatchObject({ method, url: '/a?q=1%2B2', body });
  if (type || data === undefined) expect(response.data.headers['content-type']).toBe(type);
});

it('sends headers that have a value, whatever their spelling, and basic credentials', async () => {
  answer = echo;
  const { data } = await client.request<Echo>({
    url: origin,
    method: 'POST',
    data: { id: 7 },
    headers: { 'X-API-Key': 'key', 'X-Absent': undefined, 'Content-Type': 'application/merge-patch+json' },
    auth: { username: 'søren', password: 'p:w' },
  });
  expect(data.headers).toMatchObject({
    'x-api-key': 'key',
    'content-type': 'application/merge-patch+json',
    authorization: `Basic ${Buffer.from('søren:p:w').toString('base64')}`,
  });
  expect(data.headers).not.toHaveProperty('x-absent');
});

it('lets interceptors see an empty token before the platform trims it, and take it out', async () => {
  answer = echo;
  const authorized = createHttpClient({ timeoutMs: 0 });
  const seen: unknown[] = [];
  const id = authorized.interceptors.request.use((request) => {
    seen.push(request.headers.Authorization);
    delete request.headers.Authorization;
    return { ...request, url: request.url.replaceAll('%2B', '+') };
  });
  const headers = { Authorization: 'Bearer ' };

  const changed = await authorized.get<Echo>(`${origin}/address/a%2Bb`, { headers });
  expect(seen).toEqual(['Bearer ']);
  expect(changed.data.url).toBe('/address/a+b');
  expect(changed.data.headers).not.toHaveProperty('authorization');
  expect(headers).toEqual({ Authorization: 'Bearer ' });

  authorized.interceptors.request.eject(id);
  expect((await authorized.get<Echo>(`${origin}/%2B`)).data.url).toBe('/%2B');
});

it.each([
  [200, '{"hits":3}', undefined, { hits: 3 }],
  [200, 'a;b\n1;2', 'text', 'a;b\n1;2'],
  [200, '3', 'text', '3'],
  [200, 'a;b\n1;2', 'any', 'a;b\n1;2'],
  [200, '<urlset/>', 'any', '<urlset/>'],
  [200, '{"hits":3}', 'any', { hits: 3 }],
  [204, undefined, undefined, undefined],
  [200, undefined, undefined, undefined],
] as const)('reads an answer %d with %j (%s)', async (status, body, responseType, data) => {
  answer = answerWith(status, body);
  await expect(client.get(origin, { responseType })).resolves.toMatchObject({ status, data });
});

it.each([
  ['GET', 'json', '<html>Vi er snart tilbage</html>'],
  ['GET', 'any', '<?xml version="1.0"?>\n<!DOCTYPE html><html>Vi er snart tilbage</html>'],
  ['PUT', 'any', '<h1>Vi er snart tilbage</h1>'],
] as const)('takes a page for a failure to answer a %s for %s', async (method, responseType, page) => {
  answer = answerWith(200, page);
  await expect(client.request({ url: origin, method, responseType })).rejects.toMatchObject({
    response: { status: 200 },
  });
});

it('fails on every status outside 200 to 299, with what the server said and without what it was sent', async () => {
  answer = answerWith(403, '{"reason":"expired"}');
  const error = await client
    .post(`${origin}/user/token?key=in-the-query`, 'in-the-body', {
      headers: { Authorization: 'in-a-header' },
    })
    .catch((reason) => reason);
  expect(error).toMatchObject({
    message: 'Request failed with status code 403',
    response: { status: 403, data: { reason: 'expired' } },
    request: { method: 'POST', url: `${origin}/user/token` },
  });
  expect(inspect(error, { depth: 9, showHidden: true })).not.toMatch(/in-the-query|in-the-body|in-a-header/);
});

describe('without an answer', () => {
  const never = () => {};

  it('names a lost connection', async () => {
    answer = (request) => request.socket.destroy();
    await expect(client.get(origin)).rejects.toThrow('Network Error');
  });

  it('names a time-out, also when the answer stops half-way', async () => {
    answer = (_, response) => response.writeHead(200).write('{"hits":');
    await expect(client.get(origin, { timeout: 40 })).rejects.toThrow('timeout');
  });

  it('ends a cancelled request with neither of these words, and lets the server know', async () => {
    const cancellation = new AbortController();
    const left = new Promise((resolve) => {
      answer = (request) => {
        request.socket.on('close', resolve);
        cancellation.abort();
      };
    });
    const error = await client.get(origin, { signal: cancellation.signal }).catch((reason) => reason);
    expect(error.message).not.toMatch(/timeout|Network Error/i);
    expect(error.code).toBe('ERR_CANCELED');
    await left;
  });

  it('does not start what was cancelled before', async () => {
    const seen = jest.fn(never);
    answer = seen;
    await expect(client.get(origin, { signal: AbortSignal.abort() })).rejects.toMatchObject({
      code: 'ERR_CANCELED',
    });
    expect(seen).not.toHaveBeenCalled();
  });
});

it('hands failures to response interceptors, which may pass them on or recover', async () => {
  answer = answerWith(500);
  const watched = createHttpClient({ timeoutMs: 0 });
  const failures: unknown[] = [];
  watched.interceptors.response.use(undefined, (error) => {
    failures.push(error);
    throw error;
  });
  await expect(watched.get(origin)).rejects.toMatchObject({ response: { status: 500 } });
  expect(failures).toHaveLength(1);

  watched.interceptors.response.use(undefined, () => ({ status: 200, headers: {}, data: 'from the cache' }));
  await expect(watched.get(origin)).resolves.toMatchObject({ data: 'from the cache' });
});
