/*
 * Serves the user's profile, consent and push tokens from the account, and passes the deletion of
 * the account on to the identity service.
 */
import type { FastifyInstance } from 'fastify';
import type { UserProfile } from '@/api-client/records/user';
import type { IdentityService } from '../identity/identity-service';
import { serveUserOperations } from './serve-user-operations';

/** The user's consent and devices, and the account itself. */
export function registerProfileRoutes(server: FastifyInstance, identity: IdentityService) {
  serveUserOperations(server, identity, {
    userProfile: ({ account: { email, mailHash, saved } }) => {
      const profile: UserProfile & { email: string; userHash: string } = {
        consent: saved.consent,
        email,
        userHash: mailHash,
      };
      return profile;
    },
    updateUser: ({ account: { saved }, body }) => {
      // What the body leaves out keeps its stored value: with `favorites` true and `searches`
      // false, a body with only `searches: true` makes both true. Picking the two by name keeps
      // other fields out of the account.
      const { favorites, searches } = { ...saved.consent, ...body('userUpdate').consent };
      saved.consent = { favorites, searches };
      return { consent: saved.consent };
    },
    deleteUser: ({ account }) => identity.deleteAccount(account),
    postSyncWithCognito: () => undefined,

    putUserToken: ({ account: { saved }, body }) => {
      const { token } = body('userTokenBody');
      // An app may send the same token again, and the set keeps it once.
      saved.pushTokens = [...new Set([...saved.pushTokens, token])];
      return { token };
    },
    deleteUserToken: ({ account: { saved }, body }) => {
      saved.pushTokens = saved.pushTokens.filter((token) => token !== body('userTokenBody1').token);
      return undefined;
    },
  });
}
