import { PassThrough } from 'node:stream';
import type { FastifyInstance } from 'fastify';

/** As a push service delivers it: texts under names. */
export type PushMessage = { data: Record<string, string> };

/** Browsers get their push messages as server-sent events. */
export class PushSender {
  private readonly listeners = new Set<PassThrough>();

  /** Tells how many browsers it went to. */
  send(message: PushMessage) {
    for (const listener of this.listeners) listener.write(`data: ${JSON.stringify(message)}\n\n`);
    return this.listeners.size;
  }

  registerRoutes(server: FastifyInstance) {
    server.get('/push/events', async (_, reply) => {
      const listener = new PassThrough();
      this.listeners.add(listener);
      listener.on('close', () => this.listeners.delete(listener));
      // The headers only leave with the first line.
      listener.write(': here you are\n\n');
      return reply.type('text/event-stream').header('Cache-Control', 'no-cache').send(listener);
    });
  }
}
