import { UserProvider } from '@/data-access/user/user';
import type { LoginAttempt } from './auth-store';

/** Who comes back from another provider's pages without an answer may go there again. */
export function isSameAttempt(one: LoginAttempt | undefined, other: LoginAttempt): boolean {
  return one !== undefined && isByEmail(one) && isByEmail(other) && holdsSame(one, other);
}

export function holdsSame(one: LoginAttempt, other: LoginAttempt): boolean {
  return one.email === other.email && one.password === other.password;
}

function isByEmail({ provider = UserProvider.Email }: LoginAttempt) {
  return provider === UserProvider.Email;
}
