import { act, renderHook } from '@testing-library/react-native';
import { UserStatus } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import { usersService } from '@/data-access/user/users-service';
import { identity } from '@/platform/identity/identity';
import { settled } from '../../../../sample-backend/settled-for-tests';
import { useUser } from './use-user';

const EMAIL = 'ida@mail.example';
const PASSWORD = 'hemmelig1';

const backend = jest.spyOn(globalThis, 'fetch');
const answer = (body: object, status = 200) =>
  backend.mockImplementation(
    async () =>
      new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json' } }),
  );
const settle = () => act(settled);

async function showAccount() {
  const { result, unmount } = renderHook(useUser);
  await settle();
  return { account: result, unmount };
}

beforeAll(() => identity.signUp({ username: EMAIL, password: PASSWORD }));
beforeEach(() => {
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  backend.mockClear();
  answer({});
});
afterEach(() => act(() => identity.signOut()));

it('finds out who is signed in, again and again, though it fails for everyone else', async () => {
  const fetchUser = jest.spyOn(usersService, 'fetchUser');
  const { account, unmount } = await showAccount();
  expect(account.current).toMatchObject({ user: undefined, status: UserStatus.Anonymous, isLoading: false });

  account.current.getUser();
  account.current.getUser();
  await settle();
  expect(fetchUser).toHaveBeenCalledTimes(3);
  expect(account.current.isLoading).toBe(false);

  unmount();
  account.current.getUser();
  expect(fetchUser).toHaveBeenCalledTimes(3);
});

it('tells why someone was not let in, and forgets it once they are', async () => {
  const { account } = await showAccount();
  account.current.signUp(EMAIL, PASSWORD);
  await settle();
  expect(account.current).toMatchObject({
    errorCode: 'UsernameExistsException',
    error: 'User already exists',
  });

  account.current.signIn(EMAIL, 'forkert');
  await settle();
  expect(account.current).toMatchObject({ errorCode: 'Incorrect username or password.', error: undefined });

  const onSuccess = jest.fn();
  account.current.signIn(EMAIL, PASSWORD, onSuccess);
  await settle();
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(account.current).toMatchObject({ errorCode: undefined, user: { email: EMAIL }, isLoading: false });
});

it('has no error left when it says that a password was reset', async () => {
  const { account } = await showAccount();
  account.current.submitResettedPassword('nobody', 'ny', '123456');
  await settle();
  expect(account.current.errorCode).toBe('UserNotFoundException');

  const heldThen: unknown[] = [];
  account.current.submitResettedPassword(EMAIL, PASSWORD, '123456', () => heldThen.push(userStore.value));
  await settle();
  expect(heldThen).toEqual([expect.objectContaining({ errorCode: undefined, error: undefined })]);
});

it('deletes nothing unless someone is signed in', async () => {
  const { account } = await showAccount();
  const [onSuccess, onError] = [jest.fn(), jest.fn()];
  account.current.deleteUser(onSuccess, onError);
  account.current.getUserConsent();
  await settle();
  expect(backend).not.toHaveBeenCalled();

  account.current.signIn(EMAIL, PASSWORD);
  await settle();
  answer({}, 500);
  account.current.deleteUser(onSuccess, onError);
  await settle();
  expect([onSuccess.mock.calls.length, onError.mock.calls.length]).toEqual([0, 1]);
  expect(account.current.user).toBeDefined();

  answer({});
  account.current.deleteUser(onSuccess, onError);
  await settle();
  expect([onSuccess.mock.calls.length, onError.mock.calls.length]).toEqual([1, 1]);
  expect(account.current).toMatchObject({ user: undefined, status: UserStatus.Anonymous });
});

it('keeps to the consent that the backend has taken', async () => {
  const { account } = await showAccount();
  account.current.signIn(EMAIL, PASSWORD);
  await settle();
  const [none, all] = [
    { favorites: false, searches: false },
    { favorites: true, searches: true },
  ];
  answer({ consent: none });
  act(() => account.current.getUserConsent());
  expect(account.current.loadingConsent).toBe(true);
  await settle();
  expect(account.current).toMatchObject({ userConsent: none, loadingConsent: false });

  const onError = jest.fn();
  answer({}, 500);
  account.current.updateUser({ consent: all }, undefined, onError);
  await settle();
  expect(onError).toHaveBeenCalledTimes(1);
  expect(account.current.userConsent).toEqual(none);

  answer({});
  account.current.updateUser({ consent: all });
  await settle();
  expect(account.current.userConsent).toEqual(all);
});
