import type { ReactNode } from 'react';
import { UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { usersService } from '@/data-access/user/users-service';
import { useStored } from '@/state/use-stored';
import { MissingAnswer } from './missing-answer';

/**
 * Holds what asks people to sign in. Until the identity service has answered, somebody is signed in as far as this
 * device knows, and would wonder where their profile has gone.
 */
export function OnceUserIsKnown({ children }: { children: ReactNode }) {
  const status = useStored(userQuery.status$);
  if (status !== UserStatus.Pending) return children;
  return <MissingAnswer ask={fetchUser} failedTitle="Vi kunne ikke hente din profil" />;
}

const fetchUser = () => usersService.fetchUser();
