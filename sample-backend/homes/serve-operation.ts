import type { FastifyInstance, FastifyRequest } from 'fastify';
import { type OperationAnswer, type OperationName, operations } from '@/api-client/operations/operations';
import type { RequestBodies } from '@/api-client/operations/request-bodies';
import { HttpError } from '../http-error';
import { type RawQuery, readQuery, type SearchQuery } from '../search/search-query';

export type OperationCall = {
  query: SearchQuery;
  /** A value out of the path. */
  path(name: string): string;
  body<Name extends keyof RequestBodies>(name: Name): RequestBodies[Name];
  /** The address under which the app reached this server: pictures are linked with it. */
  origin: string;
};

/**
 * Serves an operation at the path that the client calls, with an answer of the type that the client reads.
 * No answer becomes "not found".
 */
export function serveOperation<Name extends OperationName>(
  server: FastifyInstance,
  name: Name,
  answer: (call: OperationCall) => OperationAnswer<Name> | undefined,
) {
  server.route({
    ...routeOf(name),
    handler: async (request, reply) => {
      const found = answer(readCall(request));
      return found ?? reply.code(404).send({ message: 'Not found' });
    },
  });
}

/** For answers of many records, whose JSON text is at hand. */
export function serveWritten(
  server: FastifyInstance,
  name: OperationName,
  write: (call: OperationCall) => Buffer,
) {
  server.route({
    ...routeOf(name),
    handler: async (request, reply) =>
      reply.type('application/json; charset=utf-8').send(write(readCall(request))),
  });
}

/** Takes a report of the app, which reads nothing but the status. */
export function acceptReport(server: FastifyInstance, name: OperationName) {
  server.route({
    ...routeOf(name),
    handler: async (_request, reply) => reply.code(204).send(),
  });
}

/** Where the client looks for the operation. */
export function routeOf(name: OperationName) {
  const { method, path } = operations[name];
  return { method, url: path.replace(/{(\w+)}/g, ':$1') };
}

export function readCall(request: FastifyRequest): OperationCall {
  const params = request.params as Record<string, string>;
  return {
    query: readQuery(request.query as RawQuery),
    path: (name) => params[name] ?? '',
    body: <Name extends keyof RequestBodies>(name: Name) => {
      if (!(request.body instanceof Object)) throw new HttpError(400, `Without a body for ${name}`);
      return request.body as RequestBodies[Name];
    },
    origin: `${request.protocol}://${request.host}`,
  };
}
