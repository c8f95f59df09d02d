/*
 * Runs the whole sample backend on a free local port and talks to it over HTTP, as the app and a
 * browser would. The tests share one server and one temporary folder with a tiny browser build.
 * Most of them prepare the server through its control routes and then look at ordinary answers.
 * The reset after each test keeps rules and noted requests from reaching the next one, so the
 * order of the tests does not matter.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { get } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createServer } from '../server';

let server: Awaited<ReturnType<typeof createServer>>;
const folder = mkdtempSync(join(tmpdir(), 'build-'));

beforeAll(async () => {
  mkdirSync(join(folder, 'dist/_expo'), { recursive: true });
  writeFileSync(join(folder, 'dist/index.html'), '<p>Appen</p>');
  writeFileSync(join(folder, 'dist/_expo/app.js'), 'start()');
  // Lies beside `dist`, not in it, so that the last test has a real file that must stay out of
  // reach.
  writeFileSync(join(folder, 'secret.js'), 'secret');
  // Port 0 lets the system choose, which is why requests take their address from
  // `listeningOrigin`.
  server = await createServer({ port: 0, host: '127.0.0.1', browserBuild: join(folder, 'dist') });
});

afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

afterEach(() => control('POST', 'reset'));

const ask = (path: string, init?: RequestInit) => fetch(server.listeningOrigin + path, init);

/**
 * The content type goes along only with a body: Fastify answers 400 to an empty body that calls
 * itself JSON.
 */
const control = (method: string, path: string, body?: unknown) =>
  ask(`/control/${path}`, {
    method,
    ...(body ? { headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) } : {}),
  });

it('disturbs the chosen requests and no others', async () => {
  // Of the four requests the second and the fourth are due, but `times: 1` is used up by the
  // second.
  await control('POST', 'rules', { method: 'GET', path: '/remote-*', everyNth: 2, times: 1, status: 503 });
  const statuses = [];
  for (let i = 0; i < 4; i++) statuses.push((await ask('/remote-config')).status);
  expect(statuses).toEqual([200, 503, 200, 200]);

  // The rule before is spent by now, so this one alone decides. A cut connection gives no status
  // at all: fetch itself fails.
  await control('POST', 'rules', { path: '/remote-config', times: 1, cut: true });
  await expect(ask('/remote-config')).rejects.toThrow('fetch failed');

  await control('POST', 'rules', { path: '/remote-config', delayMs: 80 });
  const start = performance.now();
  expect((await ask('/remote-config')).status).toBe(200);
  // Slightly less than the 80 ms of the rule, as timers are not exact.
  expect(performance.now() - start).toBeGreaterThan(75);

  expect((await control('POST', 'rules', { path: '/x', status: 'soon' })).status).toBe(400);
});

it('disturbs one request in three, whatever rhythm they come in', async () => {
  await control('POST', 'rules', { path: '/remote-config', oneIn: 3, status: 503 });
  const isDisturbed = [];
  for (let i = 0; i < 30; i++) isDisturbed.push((await ask('/remote-config')).status === 503);
  // The rule compares the fraction of n times the golden ratio with 1/3: 0.618 for the first
  // request passes, 0.236 for the second is disturbed, and so are the fifth and the seventh. Over
  // 30 requests that makes ten.
  expect(isDisturbed.filter(Boolean)).toHaveLength(10);
  for (const rhythm of [1, 2, 3, 4, 5]) {
    // Every request that falls on this beat. Both outcomes must occur among them, or a client that
    // always asks in this rhythm would fail for ever or never.
    const inStep = isDisturbed.filter((_, place) => place % rhythm === 0);
    expect(new Set(inStep).size).toBe(2);
  }
});

it('mixes rules: slow, now and then a page of text, and odd records among good ones', async () => {
  await control('POST', 'rules', { path: '/search/*', delayMs: 40 });
  await control('POST', 'rules', { path: '/search/*/cases', everyNth: 3, body: 'Vi er snart tilbage' });
  // All three patterns match `/search/list/cases`; the query is cut off before the comparison.
  // This one has several stars, to try the search for the parts in between.
  await control('POST', 'rules', { path: '/se*h/l*t/*s', odd: true });

  const start = performance.now();
  const answers = [];
  for (let i = 0; i < 6; i++) answers.push(await ask('/search/list/cases?per_page=4'));
  expect(performance.now() - start).toBeGreaterThan(6 * 38);
  // A rule with a body but no status answers 200, so the pages of text do not show here.
  expect(answers.map(({ status }) => status)).toEqual(Array(6).fill(200));

  const texts = await Promise.all(answers.map((answer) => answer.text()));
  expect(texts.map((text) => text.startsWith('Vi er'))).toEqual([false, false, true, false, false, true]);
  const pages = texts.filter((text) => text.startsWith('{')).map((text) => JSON.parse(text).cases);
  expect(pages.map((cases) => cases.length)).toEqual([4, 4, 4, 4]);
  // The first odd answer has turn 0, which takes the first way to go wrong: one record loses its
  // `address`. Later answers go wrong in other ways, so only this page is checked for it.
  expect(pages[0].filter(({ address }: { address?: object }) => !address)).toHaveLength(1);
});

it('keeps strange web sites and strange names of this machine out', async () => {
  const { port } = new URL(server.listeningOrigin);
  const statusFor = (headers: Record<string, string>) =>
    new Promise((resolve) => {
      get({ port, host: '127.0.0.1', path: '/remote-config', headers }, (answer) => {
        // An answer that nobody reads has to be drained, or it holds on to its connection.
        answer.resume();
        resolve(answer.statusCode);
      });
    });
  expect(await statusFor({ Origin: 'http://localhost:8081' })).toBe(200);
  expect(await statusFor({ Origin: 'https://elsewhere.example' })).toBe(403);
  // Browsers send the text "null" for pages without an origin of their own, such as sandboxed
  // frames.
  expect(await statusFor({ Origin: 'null' })).toBe(403);
  expect(await statusFor({ Host: `elsewhere.example:${port}` })).toBe(403);
});

// The first path decodes to `%2C%`, which cannot be decoded a second time; the second breaks off
// inside an escaped character. The others come without the body they need.
it.each([
  ['GET', '/search/list/cases?roads=%252C%25'],
  ['GET', '/cases/%E0%A4%A'],
  ['POST', '/cases/stats'],
  ['POST', '/travel-times'],
  ['POST', '/identity/oauth2/token'],
  ['PATCH', '/control/remote-config'],
])('answers a broken %s %s with 400', async (method, path) => {
  expect((await ask(path, { method })).status).toBe(400);
});

it('tells what it was asked, without the secrets in it', async () => {
  await ask('/remote-config?platform=ios', { headers: { Authorization: 'Bearer secret' } });
  const answer = await (await control('GET', 'requests')).text();
  // An array must match in length too, so this also shows that the control requests are not noted
  // down.
  expect(JSON.parse(answer)).toMatchObject([
    { method: 'GET', path: '/remote-config', query: { platform: 'ios' } },
  ]);
  expect(answer).toContain('authorization');
  expect(answer).not.toContain('secret');
});

it('changes the remote configuration until the reset', async () => {
  await control('PATCH', 'remote-config', { minimum_version_ios: '99.0.0' });
  expect(await (await ask('/remote-config')).json()).toMatchObject({
    minimum_version_ios: '99.0.0',
    feat_highlighted_cases: true,
  });
  await control('POST', 'reset');
  expect(await (await ask('/remote-config')).text()).not.toContain('99.0.0');
});

it('sends a push message to the listening browsers', async () => {
  const push = { data: { route: 'Notifications' } };
  const send = async () => (await control('POST', 'push', push)).json();
  expect(await send()).toEqual({ receivers: 0 });

  const events = (await ask('/push/events')).body?.pipeThrough(new TextDecoderStream()).getReader();
  // Takes the greeting that opens the stream. Once it is here the listener is registered, and the
  // next read gives the message itself.
  await events?.read();
  expect(await send()).toEqual({ receivers: 1 });
  expect((await events?.read())?.value).toBe(`data: ${JSON.stringify(push)}\n\n`);
  await events?.cancel();
});

it('tells whoever signs up for an open house where and when it is', async () => {
  const { cases } = await (await ask('/search/cases?filterOpenHouse=true&per_page=1')).json();
  const [{ caseID, address, nextOpenHouse }] = cases;
  const start = new Date(nextOpenHouse.date);
  // Keeps the expected day and time the same whatever time zone the tests run in.
  const inDenmark = { timeZone: 'Europe/Copenhagen' };
  const day = start.toLocaleDateString('da', { day: 'numeric', month: 'long', ...inDenmark });
  const time = start.toLocaleTimeString('en-GB', { timeStyle: 'short', ...inDenmark });

  const page = await (await ask(`/viderestillingaabenthus/${caseID}?is=ios_app`)).text();
  expect(page).toContain(`${address.roadName} ${address.houseNumber}`);
  expect(page).toContain(day);
  expect(page).toContain(`kl. ${time} - `);
});

it('serves the app, whichever page is asked for, and nothing beside it', async () => {
  const page = { headers: { Accept: 'text/html' } };
  const script = await ask('/_expo/app.js');
  // Fetch asks for gzip and unpacks it by itself, so the header tells of the compression while the
  // text reads as it was written.
  expect(script.headers.get('Content-Encoding')).toBe('gzip');
  expect(await script.text()).toBe('start()');
  expect(await (await ask('/', page)).text()).toBe('<p>Appen</p>');
  expect(await (await ask('/gemte/boliger', page)).text()).toBe('<p>Appen</p>');
  expect((await ask('/no-such-operation')).status).toBe(404);
  // The escaped slash reaches the route as `../secret.js`. That file exists, so the 404 comes from
  // the check of the folder and not from a missing file.
  expect((await ask('/..%2Fsecret.js')).status).toBe(404);
});
