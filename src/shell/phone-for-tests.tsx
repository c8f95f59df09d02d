import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { runInThisContext } from 'node:vm';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { settings } from '@/settings';

// A phone with a backend of its own, for tests of the whole app. To be imported before anything of the app.

// What a phone keeps while the app is closed.
const mockSecrets = new Map<string, string>();
const mockStorage = jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock');

// The native halves of these packages exist on phones only. Everything else here is the phone's own code.
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [] }));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/messaging', () => ({}));
jest.mock('@react-native-firebase/remote-config', () => ({}));
jest.mock('@react-native-async-storage/async-storage', () => ({ __esModule: true, default: mockStorage }));
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockSecrets.set(key, value),
  deleteItemAsync: async (key: string) => void mockSecrets.delete(key),
}));
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('@microsoft/react-native-clarity', () => ({}));
jest.mock('expo/fetch', () => ({ fetch: mockFetch }));
jest.mock('expo-tracking-transparency', () => ({ isAvailable: () => false }));
// A busy machine may take longer to answer than the app waits, and each test has a patience of its own.
jest.mock('@/settings', () => {
  const { settings } = jest.requireActual('@/settings');
  return { settings: { ...settings, requestTimeoutMs: 600_000 } };
});
// Tests cannot load code late.
jest.mock('./late-screens', () => ({
  ...require('@/features/account/more/about-app-screen'),
  ...require('@/features/presentation/calculate-mortgage-screen/calculate-mortgage-screen'),
  ...require('@/features/presentation/case-preview-screens/case-preview-map-screen'),
  ...require('@/features/presentation/galleries/presentation-gallery'),
  ...require('@/features/presentation/galleries/presentation-sold-gallery'),
  ...require('@/features/presentation/presentation-map/presentation-map'),
  ...require('@/features/search/onboarding/onboarding-screen'),
}));

const START_BACKEND = `require('./sample-backend/server.ts').createServer({ port: 0, host: '127.0.0.1' })
  .then((server) => console.log(server.listeningOrigin))`;

// In a process of its own, as the phone's surroundings replace what a server needs.
const backend = spawn(process.execPath, ['--import', 'tsx', '--eval', START_BACKEND]);
const origin = once(backend.stdout, 'data').then(([line]) => String(line).trim());
/** Not those of the test, whose time may stand still. */
const ofNode: Pick<typeof globalThis, 'fetch' | 'setTimeout'> = runInThisContext('({ fetch, setTimeout })');

/** The way to the backend, which a test may disturb. */
export const network: {
  /** What the phone can't reach. */
  unreachable?: RegExp;
  unanswered: number;
  /** What the phone gets when it reads something, in place of the backend's own answer. */
  read: (path: string, ask: () => Promise<Response>) => Promise<Response>;
} = { unanswered: 0, read: (_path, ask) => ask() };

async function mockFetch(address: string | URL, options?: RequestInit) {
  const path = String(address).replace(settings.apiBasePath, '');
  // As Expo says it, which is not what the standard asks for.
  if (network.unreachable?.test(path)) {
    throw new Error('fetch failed: The Internet connection appears to be offline.');
  }
  const ask = async () => {
    const answer = await ofNode.fetch((await origin) + path, options);
    // To its end, or the time that a test lets pass would run out over the rest of it.
    const text = await answer.text();
    return new Response(text || null, { status: answer.status, headers: answer.headers });
  };
  network.unanswered += 1;
  try {
    if (options?.method === 'GET') return await network.read(path, ask);
    // Statistics are asked for by what the request holds.
    return await (path.endsWith('/stats') ? network.read(`${path}#${options?.body}`, ask) : ask());
  } finally {
    network.unanswered -= 1;
  }
}
// The developer's bridge, which no test has.
Object.assign(globalThis, { WebSocket: class {}, IS_REACT_ACT_ENVIRONMENT: true });

// The app's own timers and answers change the screen too, not only what the test does. The other one is the navigator's.
const EXPECTED_COMPLAINTS = /not wrapped in act|InteractionManager has been deprecated/;
export const complaints: unknown[][] = [];
for (const level of ['warn', 'error'] as const) {
  jest.spyOn(console, level).mockImplementation((...complaint) => {
    if (!EXPECTED_COMPLAINTS.test(String(complaint[0]))) complaints.push(complaint);
  });
}
for (const level of ['log', 'debug'] as const) jest.spyOn(console, level).mockImplementation();

export const pause = (timeMs: number) => new Promise<void>((resolve) => ofNode.setTimeout(resolve, timeMs));

// A busy machine may take longer to start it than the app waits for an answer.
beforeAll(() => origin);
afterAll(async () => {
  // The app's services outlive its screens: they get their last answers before the backend goes.
  do await pause(500);
  while (network.unanswered > 0);
  backend.kill();
});

type Tools = typeof import('@testing-library/react-native/pure');
/** Belong to the last start. */
export let tools: Tools;

/** Loads all of the app anew, as a phone does at each start. */
export function startApp() {
  if (tools) jest.resetModules();
  // First, as it takes fake timers away for a moment, and with them all that waits.
  tools = require('@testing-library/react-native/pure');
  require('@/platform/install');
  const { configureServices }: typeof import('./configure-services') = require('./configure-services');
  const { HeadlessCheck }: typeof import('./headless-check') = require('./headless-check');
  configureServices();
  tools.render(<HeadlessCheck />);
}

/** Prepares the backend. */
export async function control(path: string, method: 'POST' | 'PUT', body: object) {
  await ofNode.fetch(`${await origin}/control/${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
}

export type Drawn = ReactTestRendererJSON | string;

/** Phones drop the name of all others, unless it is their `accessibilityLabel`. */
const TAKES_ARIA_LABEL = /^(View|Text|TextInput)$/;

/** All that people read or hear. A phone ends the app at the first text outside of a text component. */
export function readable(drawn: Drawn | readonly Drawn[] | null, around?: string): string[] {
  if (drawn === null) return [];
  if (typeof drawn === 'string') {
    if (around !== 'Text') throw new Error(`"${drawn}" stands outside of a text`);
    return [drawn];
  }
  if (!('type' in drawn)) return drawn.flatMap((each) => readable(each, around));
  const { type, props, children } = drawn;
  if (props['aria-label'] && !TAKES_ARIA_LABEL.test(type)) {
    throw new Error(`Nobody hears that ${type} is called "${props['aria-label']}"`);
  }
  const inside = readable(children, type);
  // A text may be made of several.
  return [
    props['aria-label'] ?? props.accessibilityLabel ?? '',
    ...(type === 'Text' ? [inside.join('')] : inside),
  ];
}
