import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { userStore } from '@/data-access/user/user-store';
import { toastsStore } from '@/foundation/mobile-toasts/toasts-store';
import { identity } from '@/platform/identity/identity';
import { installRestart } from '@/platform/restart/restart';
import { storage } from '@/platform/storage/storage';
import { authService } from '@/services/mobile-auth/auth-service';
import { authStore } from '@/services/mobile-auth/auth-store';
import { reset } from '@/state/entity-store';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { settled } from '../../../../sample-backend/settled-for-tests';
import { MoreFooter } from './more-footer';

const IDA = { username: 'ida@mail.example', password: 'hemmelig1' };
const Stack = createStackNavigator();
const restart = jest.fn();
const backend = jest.spyOn(globalThis, 'fetch');

const answer = (status: number) =>
  backend.mockImplementation(async () => new Response(status === 204 ? null : '{}', { status }));
const settle = () => act(settled);
const press = async (name: string) => {
  fireEvent.press(screen.getByText(name));
  await settle();
};
const toasts = () => Array.from(toastsStore.value.entities.values(), ({ title }) => title);

beforeAll(() => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  installRestart(restart);
  return identity.signUp(IDA);
});
beforeEach(async () => {
  backend.mockClear();
  restart.mockClear();
  answer(200);
  toastsStore.update(reset());
  await identity.signIn(IDA);
  render(
    <SheetHost>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="More" component={MoreFooter} />
        </Stack.Navigator>
      </NavigationContainer>
    </SheetHost>,
  );
  await settle();
});
afterEach(() => act(() => identity.signOut()));

it('signs out as soon as the backend has forgotten the device, and says so when it has not', async () => {
  await storage.setItem('@vrn_messaging', '"device"');
  for (const status of [500, 502]) {
    answer(status);
    await press('Log ud');
    expect(screen.getByRole('button', { name: 'Log ud' })).not.toBeBusy();
  }
  expect(toasts()).toEqual(['Vi kunne ikke logge dig ud']);
  expect(restart).not.toHaveBeenCalled();

  answer(204);
  await press('Log ud');
  expect(restart).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Log ind')).toBeOnTheScreen();
});

it('saves what is under way before it signs out', async () => {
  await storage.setItem('@vrn_messaging', '"device"');
  answer(204);
  let answerChange = (_: Response) => {};
  backend.mockReturnValueOnce(
    new Promise((resolve) => {
      answerChange = resolve;
    }),
  );
  authService.updateUserConsent({ favorites: true });
  await press('Log ud');
  expect(screen.getByRole('button', { name: 'Log ud' })).toBeBusy();
  expect(restart).not.toHaveBeenCalled();

  answerChange(new Response('{}'));
  await settle();
  expect(backend.mock.calls.slice(-2).map(([, options]) => options?.method)).toEqual(['PUT', 'DELETE']);
  expect(restart).toHaveBeenCalledTimes(1);
});

it('stays when something could not be saved, and signs out when asked again', async () => {
  answer(500);
  authService.updateUserConsent({ favorites: true });
  await press('Log ud');
  expect(restart).not.toHaveBeenCalled();
  expect(toasts()).toEqual(['Fejl']);
  answer(204);
  await press('Log ud');
  expect(restart).toHaveBeenCalledTimes(1);
});

it('asks nobody to sign in whose remembered session could not be read', async () => {
  const reading = jest.spyOn(identity, 'getCurrentUser').mockRejectedValue(new Error('Network error'));
  act(() => userStore.update(reset()));
  await settle();
  expect(screen.queryByText('Log ind')).toBeNull();

  reading.mockRestore();
  await press('Prøv igen');
  expect(screen.getByText('Log ud')).toBeOnTheScreen();
});

it('deletes the account only when asked twice, and lets people try again when that fails', async () => {
  await press('Slet konto');
  await press('Fortryd');
  expect(backend.mock.calls.some(([, options]) => options?.method === 'DELETE')).toBe(false);

  answer(500);
  await press('Slet konto');
  await press('Slet');
  expect(toasts()).toEqual(['Din konto kunne ikke slettes']);
  expect(authStore.value.deletionPending).toBe(false);

  answer(200);
  await press('Slet konto');
  await press('Slet');
  expect(authStore.value.deletionPending).toBe(false);
  expect(screen.getByText('Log ind')).toBeOnTheScreen();
  expect(toasts()).toEqual([]);
});
