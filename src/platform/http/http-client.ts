import { utf8ToBytes } from '@noble/hashes/utils.js';
import { settings } from '@/settings';
import { HttpError } from './http-error';

/** Entries without a value are not sent. */
export type HttpHeaders = Record<string, string | undefined>;

export type HttpRequest = {
  method?: string;
  url: string;
  headers?: HttpHeaders;
  /** A text goes out byte for byte, anything else as JSON. */
  data?: unknown;
  auth?: { username: string; password: string };
  signal?: AbortSignal;
  /** In milliseconds; 0 waits for ever. */
  timeout?: number;
  /** "text" leaves the answer as it came, "any" decodes what is JSON. Without them all else than JSON is a failure. */
  responseType?: 'json' | 'text' | 'any';
  /** Whether something is asked of the portal's own backend, without which the app can do little. */
  isToPortal?: boolean;
};

export type HttpResponse<Data = unknown> = {
  status: number;
  headers: Record<string, string>;
  /** Decoded JSON. Nothing for an answer without content. */
  data: Data;
};

type PreparedRequest = HttpRequest & { method: string; headers: HttpHeaders; sentAt: number };
type Handler<Value> = (value: Value) => Value | Promise<Value>;

export type HttpClient = ReturnType<typeof createHttpClient>;

/**
 * Every status outside 200 to 299 fails with an `HttpError`, and so do a lost connection ("Network Error"), a
 * time-out ("timeout …") and a cancellation, which says neither.
 */
export function createHttpClient({ timeoutMs }: { timeoutMs: number }) {
  const onRequest = createInterceptors<Handler<PreparedRequest>>();
  const onResponse = createInterceptors<Handler<HttpResponse>, (error: unknown) => unknown>();

  async function request<Data = unknown>(options: HttpRequest): Promise<HttpResponse<Data>> {
    let answer = prepare(options, onRequest.all()).then((prepared) => send(prepared, timeoutMs));
    for (const [onAnswer, onFailure] of onResponse.all()) {
      answer = answer.then(onAnswer, onFailure as (error: unknown) => HttpResponse);
    }
    return (await answer) as HttpResponse<Data>;
  }

  return {
    request,
    get: <Data = unknown>(url: string, options?: Omit<HttpRequest, 'url'>) =>
      request<Data>({ ...options, url, method: 'GET' }),
    post: <Data = unknown>(url: string, data?: unknown, options?: Omit<HttpRequest, 'url'>) =>
      request<Data>({ ...options, url, data, method: 'POST' }),
    /** Each `use` gives a number with which `eject` takes the interceptor out again. */
    interceptors: { request: onRequest, response: onResponse },
  };
}

function createInterceptors<OnValue, OnFailure = never>() {
  const interceptors = new Map<number, [OnValue | undefined, OnFailure | undefined]>();
  let count = 0;
  return {
    use: (onValue?: OnValue, onFailure?: OnFailure) => {
      count += 1;
      interceptors.set(count, [onValue, onFailure]);
      return count;
    },
    eject: (id: number) => {
      interceptors.delete(id);
    },
    all: () => [...interceptors.values()],
  };
}

async function prepare(
  options: HttpRequest,
  interceptors: [Handler<PreparedRequest> | undefined, unknown][],
) {
  let prepared: PreparedRequest = {
    ...options,
    method: options.method?.toUpperCase() ?? 'GET',
    headers: { ...options.headers },
    sentAt: Date.now(),
  };
  for (const [change] of interceptors) prepared = (await change?.(prepared)) ?? prepared;
  return prepared;
}

function send(request: PreparedRequest, defaultTimeoutMs: number): Promise<HttpResponse> {
  const { signal, timeout = defaultTimeoutMs } = request;
  return new Promise((resolve, reject) => {
    const connection = new AbortController();
    // Not every platform ends a running request with an error of its own, so this does not wait for one.
    const stop = (message: string, code: string) => {
      reject(failure(request, message, code));
      connection.abort();
    };
    const cancel = () => stop('The request was canceled', 'ERR_CANCELED');
    if (signal?.aborted) return cancel();

    signal?.addEventListener('abort', cancel);
    const timer =
      timeout > 0 && setTimeout(() => stop(`timeout of ${timeout} ms exceeded`, 'ETIMEDOUT'), timeout);
    exchange(request, connection.signal)
      .then(resolve, reject)
      .finally(() => {
        signal?.removeEventListener('abort', cancel);
        if (timer) clearTimeout(timer);
      });
  });
}

async function exchange(request: PreparedRequest, signal: AbortSignal): Promise<HttpResponse> {
  const { method, url, responseType } = request;
  const body = toBody(request);
  let response: Response;
  let text: string;
  try {
    response = await fetch(url, { method, headers: toHeaders(request), body, signal });
    text = await response.text();
  } catch {
    throw failure(request, 'Network Error', 'ERR_NETWORK');
  }
  const { status } = response;
  const expected = responseType === 'text' ? { value: text } : parseJson(text);
  const data = expected ? expected.value : text;
  if (!response.ok) {
    throw failure(request, `Request failed with status code ${status}`, 'ERR_BAD_STATUS', { status, data });
  }
  if (!expected && isPage(text, request)) {
    throw failure(request, 'A page came in place of the answer', 'ERR_BAD_ANSWER', { status, data });
  }
  return { status, headers: Object.fromEntries(response.headers), data };
}

/**
 * A server that is being looked after says so in a page for people, as if all were well. What has been sent may be
 * confirmed with a word, and who takes any answer may get a table or XML.
 */
function isPage(text: string, { method, responseType }: PreparedRequest) {
  if (method !== 'GET') return text.trimStart().startsWith('<');
  return responseType !== 'any' || /^\s*(<\?xml.*?>\s*)?<(!doctype )?html/is.test(text);
}

function toBody({ method, data }: PreparedRequest) {
  if (data === undefined || data === null || method === 'GET' || method === 'HEAD') return undefined;
  return typeof data === 'string' ? data : JSON.stringify(data);
}

function toHeaders({ headers, data, auth }: PreparedRequest) {
  const sent: Record<string, string> = {};
  if (typeof data === 'object' && data !== null) sent['content-type'] = 'application/json';
  if (auth) sent.authorization = `Basic ${toBase64(`${auth.username}:${auth.password}`)}`;
  for (const [name, value] of Object.entries(headers)) {
    // Two spellings of one name would go out as one header with both values.
    if (value !== undefined && value !== null) sent[name.toLowerCase()] = value;
  }
  return sent;
}

function toBase64(text: string) {
  return btoa(String.fromCharCode(...utf8ToBytes(text)));
}

function parseJson(text: string): { value: unknown } | undefined {
  if (text === '') return { value: undefined };
  try {
    return { value: JSON.parse(text) };
  } catch {
    return undefined;
  }
}

function failure(
  { method, url, isToPortal, sentAt }: PreparedRequest,
  message: string,
  code: string,
  response?: HttpError['response'],
) {
  const request = { method, url: url.replace(/[?#].*$/s, ''), isToPortal, sentAt };
  return new HttpError(message, code, request, response);
}

/** The one client of the app: its interceptors see every request. */
export const httpClient = createHttpClient({ timeoutMs: settings.requestTimeoutMs });
