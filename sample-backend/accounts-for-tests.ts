import { ConsoleLogger } from 'aws-amplify/utils';
import { authConfig } from '@/domain/shared-constants/auth-config';
import { withStandardFailures } from '@/platform/http/standard-failures';
import { identity, installIdentity } from '@/platform/identity/identity';
import { createUserPoolIdentity } from '@/platform/identity/user-pool-identity';

/**
 * Real sign-ins for tests. To be imported before any service, with an empty line after it: the services listen
 * to the identity service from the moment they are made.
 */
installIdentity(createUserPoolIdentity());

// A test's errors are not those of Node, so the package would not know Node's lost connection either.
globalThis.fetch = withStandardFailures(globalThis.fetch);

// It warns of every address that is not the real one.
ConsoleLogger.LOG_LEVEL = 'ERROR';

/** Lets people sign in with this backend. Gives the maker of accounts that can do so at once. */
export function openAccountsOf({ origin }: { origin: string }) {
  installIdentity(createUserPoolIdentity({ endpoint: `${origin}/identity` }));
  identity.configure(authConfig);

  let count = 0;
  return async function createAccount() {
    count++;
    const account = { email: `ida${count}@mail.example`, password: 'hemmelig1' };
    await fetch(`${origin}/control/accounts`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(account),
    });
    return account;
  };
}
