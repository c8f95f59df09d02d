import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { runInThisContext } from 'node:vm';
import '../platform/install';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { settings } from '@/settings';
import { configureServices } from './configure-services';
import { HeadlessCheck } from './headless-check';

// The native halves of these packages exist on phones only. Everything else here is the phone's own code.
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [] }));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/messaging', () => ({}));
jest.mock('@react-native-firebase/remote-config', () => ({}));
jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
}));
jest.mock('expo-secure-store', () => {
  const secrets = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => secrets.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void secrets.set(key, value),
    deleteItemAsync: async (key: string) => void secrets.delete(key),
  };
});
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('@microsoft/react-native-clarity', () => ({}));
jest.mock('expo-tracking-transparency', () => ({ isAvailable: () => false }));
require('@shopify/flash-list/jestSetup');

const START_BACKEND = `require('./sample-backend/server.ts').createServer({ port: 0, host: '127.0.0.1' })
  .then((server) => console.log(server.listeningOrigin))`;
const ACCOUNT = { email: 'ida@mail.example', password: 'hemmelig1' };

// In a process of its own, as the phone's surroundings replace what a server needs.
const backend = spawn(process.execPath, ['--import', 'tsx', '--eval', START_BACKEND]);
const origin = once(backend.stdout, 'data').then(([line]) => String(line).trim());
const fetchOfNode: typeof fetch = runInThisContext('fetch');
let unanswered = 0;
// At once: the app's services ask for homes as soon as they are loaded.
globalThis.fetch = async (address, options) => {
  unanswered += 1;
  const url = String(address).replace(settings.apiBasePath, await origin);
  return fetchOfNode(url, options).finally(() => {
    unanswered -= 1;
  });
};
// The developer's bridge, which no test has.
Object.assign(globalThis, { WebSocket: class {} });

const complaints: unknown[][] = [];
for (const level of ['warn', 'error'] as const) {
  jest.spyOn(console, level).mockImplementation((...complaint) => {
    // The app's own timers and answers change the screen too, not only what the test does.
    if (!String(complaint[0]).includes('not wrapped in act')) complaints.push(complaint);
  });
}
for (const level of ['log', 'debug'] as const) jest.spyOn(console, level).mockImplementation();

afterAll(async () => {
  // The app's services outlive its screens: they get their last answers before the backend goes.
  do await new Promise((resolve) => setTimeout(resolve, 500));
  while (unanswered > 0);
  backend.kill();
});

const press = async (role: 'button' | 'link', name: string | RegExp) => {
  const [first] = await screen.findAllByRole(role, { name }, { timeout: 10_000 });
  if (first) fireEvent.press(first);
};

it('starts, finds a home, signs in and saves the home', async () => {
  await fetch(`${settings.apiBasePath}/control/accounts`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(ACCOUNT),
  });
  configureServices();
  render(<HeadlessCheck />);

  await press('button', 'Ok');
  await press('button', 'Spring over');
  await screen.findByText('Hvad leder du efter?', {}, { timeout: 10_000 });
  await press('button', 'Spring over');
  await press('button', 'Odense');
  await screen.findByRole('heading', { name: / boliger til salg i Odense Kommune$/ }, { timeout: 10_000 });
  await press('link', / kr\./);
  await press('button', 'Annuller');
  await press('button', 'Gem bolig');
  await press('button', 'Log ind med email');
  fireEvent.changeText(screen.getByPlaceholderText('Email'), ACCOUNT.email);
  fireEvent.changeText(screen.getByPlaceholderText('Kodeord'), ACCOUNT.password);
  await press('button', 'Fortsæt');
  await screen.findByText('Tak fordi du loggede ind på Kalvora', {}, { timeout: 10_000 });
  await press('button', 'Fortsæt');
  await press('button', 'Gem bolig');

  expect(await screen.findByText('Se den under ‘Gemte’', {}, { timeout: 10_000 })).toBeOnTheScreen();
  expect(complaints).toEqual([]);
  screen.unmount();
});
