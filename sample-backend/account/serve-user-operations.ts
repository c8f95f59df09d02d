/*
 * Turns a table of handlers into Fastify routes that demand a bearer token. The route follows from
 * the operation's name, and at each request the account is found before the call is read, so a
 * handler never runs without one.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { OperationAnswer, OperationName } from '@/api-client/operations/operations';
import { type OperationCall, readCall, routeOf } from '../homes/serve-operation';
import { HttpError } from '../http-error';
import type { Account } from '../identity/accounts';
import type { IdentityService } from '../identity/identity-service';

export type UserCall = OperationCall & { account: Account };

type Handlers = {
  /** Without a value the answer has no body. */
  [Name in OperationName]?: (call: UserCall) => OperationAnswer<Name> | undefined;
};

/** Serves operations that only a signed-in user may call. */
export function serveUserOperations(server: FastifyInstance, identity: IdentityService, handlers: Handlers) {
  for (const [name, answer] of Object.entries(handlers)) {
    server.route({
      ...routeOf(name as OperationName),
      handler: async (request, reply) => {
        const account = signedInUser(identity, request);
        // Undefined, and null too, becomes an empty 204; a value such as 0 or an empty list still
        // goes out.
        return answer({ ...readCall(request), account }) ?? reply.code(204).send();
      },
    });
  }
}

function signedInUser(identity: IdentityService, { headers }: FastifyRequest) {
  // A missing header, another scheme and a token without an account all end in the same 401.
  const token = headers.authorization?.match(/^Bearer (.+)$/)?.[1];
  const account = token && identity.findUser(token);
  if (!account) throw new HttpError(401, 'Sign in first');
  return account;
}
