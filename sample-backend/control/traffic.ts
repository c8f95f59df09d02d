import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Disturbs requests, so that a test can see what the app makes of it. */
export type Rule = {
  /** Every method when absent. */
  method?: string;
  /** `*` stands for anything: "/user/*". An operation of the identity service is "/identity/SignUp". */
  path: string;
  /** 3 disturbs the third, the sixth, ... of the requests that match. */
  everyNth?: number;
  /** How many requests to disturb before the rule has done its work; all when absent. */
  times?: number;
  delayMs?: number;
  /** Answers with this status in place of the real answer. */
  status?: number;
  /** The answer's content: a text as it stands, anything else as JSON. */
  body?: unknown;
  /** Cuts the connection without an answer. */
  cut?: boolean;
};

export type AskedRequest = {
  method: string;
  path: string;
  query: unknown;
  /** Names only: the values hold tokens. */
  headers: string[];
};

const LONGEST_LOG = 5000;
/** Left alone and not noted down: the tests' own requests and the app's files. */
const UNWATCHED = /^\/(control|push|_expo|assets)\/|^\/$|^\/favicon\.ico$/;

/** Notes down what the server is asked, and applies the rules to it. */
export class Traffic {
  requests: AskedRequest[] = [];
  private rules: { rule: Rule; matches: number; disturbed: number }[] = [];

  addRule(rule: Rule) {
    this.rules.push({ rule, matches: 0, disturbed: 0 });
  }

  reset() {
    this.requests = [];
    this.rules = [];
  }

  /** Watches every request, so it belongs to the server itself and not to one of its groups. */
  watch(server: FastifyInstance) {
    server.addHook('onRequest', async (request, reply) => {
      const path = pathOf(request);
      if (UNWATCHED.test(path)) return;
      this.note(request, path);

      const rule = this.findRule(request.method, path);
      if (!rule) return;
      if (rule.delayMs) await new Promise((resolve) => setTimeout(resolve, rule.delayMs));
      if (rule.cut) {
        reply.hijack();
        request.raw.destroy();
      } else if (rule.status || rule.body) {
        return reply.code(rule.status ?? 200).send(rule.body ?? { message: 'A rule of a test answered' });
      }
    });
  }

  private note({ method, query, headers }: FastifyRequest, path: string) {
    this.requests.push({ method, path, query, headers: Object.keys(headers) });
    if (this.requests.length > LONGEST_LOG) this.requests.shift();
  }

  private findRule(method: string, path: string) {
    for (const entry of this.rules) {
      const { rule } = entry;
      if (!matches(rule, method, path) || entry.disturbed === rule.times) continue;
      entry.matches++;
      if (entry.matches % (rule.everyNth ?? 1) !== 0) continue;
      entry.disturbed++;
      return rule;
    }
    return undefined;
  }
}

function pathOf({ url, headers }: FastifyRequest) {
  const [path = ''] = url.split('?');
  const operation = headers['x-amz-target'];
  return operation ? `${path}/${String(operation).split('.').pop()}` : path;
}

function matches(rule: Rule, method: string, path: string) {
  if (rule.method && rule.method.toUpperCase() !== method) return false;
  const parts = rule.path.split('*').map((part) => part.replace(/[\\^$.+?()[\]{}|]/g, '\\$&'));
  return new RegExp(`^${parts.join('.*')}$`).test(path);
}
