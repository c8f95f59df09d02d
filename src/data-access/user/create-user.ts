import type { AuthUser, UserAttributes } from '@/platform/identity/identity';
import { type User, type UserCreator, UserProvider } from './user';

export function createUser(
  currentUser: Partial<AuthUser> & Pick<AuthUser, 'username'>,
  attributes: UserAttributes,
  creator: UserCreator = (user) => user,
): User {
  return creator({
    id: currentUser.userId ?? attributes.sub ?? '',
    username: currentUser.username,
    email: attributes.email,
    name: attributes.name ?? '',
    favoritesCount: Number(attributes.favoritesCount) || 0,
    provider: readProvider(attributes.identities),
  });
}

const PROVIDERS: Record<string, UserProvider> = {
  SignInWithApple: UserProvider.Apple,
  Facebook: UserProvider.Facebook,
  Google: UserProvider.Google,
};

/** The identities are JSON text. The first one is that of the sign-in. */
function readProvider(identities = '[]'): UserProvider {
  const [first]: { providerType?: string }[] = JSON.parse(identities);
  return PROVIDERS[first?.providerType ?? ''] ?? UserProvider.Email;
}
