import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { makeOdd } from './odd-records';

/** Disturbs requests, so that a test can see what the app makes of it. */
export type Rule = {
  /** Every method when absent. */
  method?: string;
  /** `*` stands for anything: "/user/*". An operation of the identity service is "/identity/SignUp". */
  path: string;
  /** 3 disturbs the third, the sixth, ... of the requests that match. */
  everyNth?: number;
  /**
   * 3 disturbs a third of the requests that match, in step with nothing: with every third one, a press that sends three
   * requests could fail for ever.
   */
  oneIn?: number;
  /** How many requests to disturb before the rule has done its work; all when absent. */
  times?: number;
  delayMs?: number;
  /** Answers with this status in place of the real answer. */
  status?: number;
  /** The answer's content: a text as it stands, anything else as JSON. */
  body?: unknown;
  /** Cuts the connection without an answer. */
  cut?: boolean;
  /** Gives the real answer with one record in it gone wrong, another way each time. */
  odd?: boolean;
};

export type AskedRequest = {
  method: string;
  path: string;
  query: unknown;
  /** Names only: the values hold tokens. */
  headers: string[];
};

const LONGEST_LOG = 5000;
/** Its multiples, without their whole parts, are spread evenly and never repeat themselves. */
const GOLDEN_RATIO = (1 + Math.sqrt(5)) / 2;
/** Left alone and not noted down: the tests' own requests and the app's files. */
const UNWATCHED = /^\/(control|push|_expo|assets)\/|^\/$|^\/favicon\.ico$/;

type Entry = { rule: Rule; matches: number; disturbed: number };

/** Notes down what the server is asked, and applies the rules to it: all that match, so that they can be mixed. */
export class Traffic {
  requests: AskedRequest[] = [];
  private entries: Entry[] = [];
  private oddAnswers = 0;
  private readonly madeOdd = new WeakSet<FastifyRequest>();

  addRule(rule: Rule) {
    this.entries.push({ rule, matches: 0, disturbed: 0 });
  }

  reset() {
    this.requests = [];
    this.entries = [];
    this.oddAnswers = 0;
  }

  /** Watches every request, so it belongs to the server itself and not to one of its groups. */
  watch(server: FastifyInstance) {
    server.addHook('onRequest', async (request, reply) => {
      const path = pathOf(request);
      if (UNWATCHED.test(path)) return;
      this.note(request, path);

      const rules = this.rulesFor(request.method, path);
      const delayMs = rules.reduce((sum, rule) => sum + (rule.delayMs ?? 0), 0);
      if (delayMs > 0) await new Promise((resolve) => setTimeout(resolve, delayMs));
      if (rules.some(({ odd }) => odd)) this.madeOdd.add(request);
      const ending = rules.find(({ cut, status, body }) => cut || status || body !== undefined);
      if (ending?.cut) {
        reply.hijack();
        request.raw.destroy();
      } else if (ending) {
        const { status = 200, body = { message: 'A rule of a test answered' } } = ending;
        return reply.code(status).send(body);
      }
    });

    server.addHook<unknown>('onSend', async (request, reply, answer) => {
      const isWanted = this.madeOdd.has(request) && reply.statusCode === 200;
      const isText = typeof answer === 'string' || Buffer.isBuffer(answer);
      if (!isWanted || !isText || !isJson(reply)) return answer;
      return JSON.stringify(makeOdd(JSON.parse(String(answer)), this.oddAnswers++));
    });
  }

  private note({ method, query, headers }: FastifyRequest, path: string) {
    this.requests.push({ method, path, query, headers: Object.keys(headers) });
    if (this.requests.length > LONGEST_LOG) this.requests.shift();
  }

  private rulesFor(method: string, path: string) {
    return this.entries.filter((entry) => isDue(entry, method, path)).map(({ rule }) => rule);
  }
}

function isDue(entry: Entry, method: string, path: string) {
  const { rule } = entry;
  if (entry.disturbed === rule.times || !matches(rule, method, path)) return false;
  entry.matches++;
  if (entry.matches % (rule.everyNth ?? 1) !== 0) return false;
  if ((entry.matches * GOLDEN_RATIO) % 1 >= 1 / (rule.oneIn ?? 1)) return false;
  entry.disturbed++;
  return true;
}

function isJson(reply: FastifyReply) {
  return String(reply.getHeader('Content-Type')).startsWith('application/json');
}

function pathOf({ url, headers }: FastifyRequest) {
  const [path = ''] = url.split('?');
  const operation = headers['x-amz-target'];
  return operation ? `${path}/${String(operation).split('.').pop()}` : path;
}

function matches({ method, path: pattern }: Rule, asked: string, path: string) {
  if (method && method.toUpperCase() !== asked) return false;
  const [start = '', ...others] = pattern.split('*');
  const end = others.pop();
  if (end === undefined) return path === pattern;
  if (!path.startsWith(start) || !path.endsWith(end)) return false;
  // Each part is looked for behind the one before it, and the last one is known to be at the end.
  let from = start.length;
  for (const part of others) {
    const found = path.indexOf(part, from);
    if (found < 0) return false;
    from = found + part.length;
  }
  return from <= path.length - end.length;
}
