import type { FastifyInstance, FastifyRequest } from 'fastify';
import { type OperationAnswer, type OperationName, operations } from '@/api-client/operations/operations';
import { type OperationCall, readCall } from '../homes/serve-operation';
import type { Account } from '../identity/accounts';
import type { IdentityService } from '../identity/identity-service';
import { HttpError } from './http-error';

export type UserCall = OperationCall & { account: Account };

type Handlers = {
  /** Without a value the answer has no body. */
  [Name in OperationName]?: (call: UserCall) => OperationAnswer<Name> | undefined;
};

/** Serves operations that only a signed-in user may call. */
export function serveUserOperations(server: FastifyInstance, identity: IdentityService, handlers: Handlers) {
  for (const [name, answer] of Object.entries(handlers)) {
    const { method, path, body } = operations[name as OperationName];
    server.route({
      method,
      url: path.replace(/{(\w+)}/g, ':$1'),
      handler: async (request, reply) => {
        const account = signedInUser(identity, request);
        if (body && !(request.body instanceof Object)) throw new HttpError(400, `${name} needs a body`);
        return answer({ ...readCall(request), account }) ?? reply.code(204).send();
      },
    });
  }
}

function signedInUser(identity: IdentityService, { headers }: FastifyRequest) {
  const token = headers.authorization?.match(/^Bearer (.+)$/)?.[1];
  const account = token && identity.findUser(token);
  if (!account) throw new HttpError(401, 'Sign in first');
  return account;
}
