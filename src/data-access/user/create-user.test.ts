import { createUser } from './create-user';

const currentUser = { userId: '7', username: 'ida' };

it.each([
  [undefined, 'email'],
  ['[]', 'email'],
  ['[{"providerType":"SignInWithApple"}]', 'apple'],
  ['[{"providerType":"Google"},{"providerType":"Facebook"}]', 'google'],
  ['[{"providerType":"LoginWithAmazon"}]', 'email'],
  ['Google', 'email'],
])('reads the way in from the identities %s', (identities, provider) => {
  expect(createUser(currentUser, { identities }).provider).toBe(provider);
});

it.each([
  ['12', 12],
  ['abc', 0],
  [undefined, 0],
])('reads "%s" saved homes as %d', (favoritesCount, count) => {
  expect(createUser(currentUser, { favoritesCount }).favoritesCount).toBe(count);
});

it('takes the id of the attributes where the user has none, and lets the app complete the record', () => {
  const user = createUser({ username: 'ida' }, { sub: '8' }, (record) => ({
    ...record,
    hashedId: `#${record.id}`,
  }));
  expect(user).toMatchObject({ id: '8', name: '', email: undefined, hashedId: '#8' });
});
