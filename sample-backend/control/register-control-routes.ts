import type { FastifyInstance } from 'fastify';
import type { NewsTiming } from '../account/register-news-routes';
import type { IdentityService } from '../identity/identity-service';
import type { Mailbox } from '../identity/mailbox';
import type { PushMessage, PushSender } from './push-sender';
import type { RemoteValues } from './remote-values';
import type { Rule, Traffic } from './traffic';

type Controlled = {
  traffic: Traffic;
  push: PushSender;
  remoteValues: RemoteValues;
  newsTiming: NewsTiming;
  offMarket: Set<string>;
  mailbox: Mailbox;
  identity: IdentityService;
};
type NewAccount = { email: string; password: string; mustResetPassword?: boolean };

/** With these a test prepares the backend, disturbs it and looks at what it was asked. */
export function registerControlRoutes(
  server: FastifyInstance,
  { traffic, push, remoteValues, newsTiming, offMarket, mailbox, identity }: Controlled,
) {
  server.post<{ Body: Rule }>('/control/rules', { schema: { body: RULE } }, async ({ body }, reply) => {
    traffic.addRule(body);
    return reply.code(204).send();
  });

  server.get('/control/requests', async () => traffic.requests);

  server.get('/control/mails', async () => mailbox.mails);

  /** Forgets rules, noted requests, mails, changed remote values and what left the market. Accounts stay. */
  server.post('/control/reset', async (_, reply) => {
    traffic.reset();
    mailbox.mails.length = 0;
    remoteValues.reset();
    offMarket.clear();
    return reply.code(204).send();
  });

  /** The answer tells how many browsers the message went to: none before the app listens. */
  server.post<{ Body: PushMessage }>('/control/push', { schema: { body: PUSH } }, async ({ body }) => ({
    receivers: push.send(body),
  }));

  server.patch<{ Body: Record<string, string | boolean> }>(
    '/control/remote-config',
    { schema: { body: { type: 'object' } } },
    async ({ body }) => remoteValues.change(body),
  );

  /** How long after saving something its news come; 0 for at once. */
  server.put<{ Body: NewsTiming }>('/control/news', { schema: { body: NEWS } }, async ({ body }, reply) => {
    newsTiming.delayMs = body.delayMs;
    return reply.code(204).send();
  });

  /** Takes a home off the market for those who have saved it, who also get news of it. */
  server.post<{ Body: { addressID: string } }>(
    '/control/off-market',
    { schema: { body: OFF_MARKET } },
    async ({ body }, reply) => {
      offMarket.add(body.addressID);
      return reply.code(204).send();
    },
  );

  /** An account that can sign in at once, without a mail. */
  server.post<{ Body: NewAccount }>(
    '/control/accounts',
    { schema: { body: ACCOUNT } },
    async ({ body: { email, password, mustResetPassword = false } }, reply) => {
      const account = await identity.createAccount(email, password);
      Object.assign(account, { isConfirmed: true, mustResetPassword });
      return reply.code(201).send({ userID: account.userID });
    },
  );
}

const TEXT = { type: 'string', minLength: 1 };
const COUNT = { type: 'integer', minimum: 1 };

const RULE = {
  type: 'object',
  required: ['path'],
  additionalProperties: false,
  properties: {
    method: TEXT,
    path: TEXT,
    everyNth: COUNT,
    oneIn: COUNT,
    times: COUNT,
    delayMs: COUNT,
    status: { type: 'integer', minimum: 200, maximum: 599 },
    body: {},
    cut: { type: 'boolean' },
    odd: { type: 'boolean' },
  },
};

const PUSH = {
  type: 'object',
  required: ['data'],
  properties: { data: { type: 'object', additionalProperties: { type: 'string' } } },
};

const NEWS = {
  type: 'object',
  required: ['delayMs'],
  properties: { delayMs: { type: 'integer', minimum: 0 } },
};

const OFF_MARKET = { type: 'object', required: ['addressID'], properties: { addressID: TEXT } };

const ACCOUNT = {
  type: 'object',
  required: ['email', 'password'],
  properties: { email: TEXT, password: TEXT, mustResetPassword: { type: 'boolean' } },
};
