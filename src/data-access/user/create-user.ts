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

/** The identities are JSON text, of which the first one counts. Whoever has odd ones can sign in all the same. */
function readProvider(identities = '[]'): UserProvider {
  try {
    const [first]: { providerType?: string }[] = JSON.parse(identities);
    return PROVIDERS[first?.providerType ?? ''] ?? UserProvider.Email;
  } catch (error) {
    console.warn('Failed to read how the user signed in due to:', error);
    return UserProvider.Email;
  }
}
