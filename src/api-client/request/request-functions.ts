import type { HttpClient, HttpResponse } from '@/platform/http/http-client';
import type { Configuration } from './configuration';
import { encodeFormText } from './form-encoding';
import type { BuiltRequest, QueryRecord, RequestOptions } from './request-options';
import { RequiredError } from './required-error';
import { takeOutOddities } from './take-out-oddities';

/** Serves API objects that are made without a configuration. */
export const BASE_PATH = 'http://localhost';

export const COLLECTION_FORMATS = { csv: ',', ssv: ' ', tsv: '\t', pipes: '|' };

type Headers = Record<string, string | undefined>;
/** The parts of a `URL` that a request keeps. */
type UrlParts = { pathname: string; search: string; hash: string };

export function assertParamExists(operation: string, parameter: string, value: unknown): void {
  if (value === undefined || value === null) {
    throw new RequiredError(
      parameter,
      `Required parameter ${parameter} was null or undefined when calling ${operation}.`,
    );
  }
}

export async function setApiKeyToObject(
  target: Headers,
  keyName: string,
  configuration?: Configuration,
): Promise<void> {
  const apiKey = configuration?.apiKey;
  if (apiKey) target[keyName] = typeof apiKey === 'function' ? await apiKey(keyName) : apiKey;
}

export function setBasicAuthToObject(options: RequestOptions, configuration?: Configuration): void {
  if (configuration?.username || configuration?.password) {
    options.auth = { username: configuration.username ?? '', password: configuration.password ?? '' };
  }
}

export async function setBearerAuthToObject(headers: Headers, configuration?: Configuration): Promise<void> {
  const token = configuration?.accessToken;
  if (token) headers.Authorization = `Bearer ${typeof token === 'function' ? await token() : token}`;
}

export async function setOAuthToObject(
  headers: Headers,
  name: string,
  scopes: string[],
  configuration?: Configuration,
): Promise<void> {
  const token = configuration?.accessToken;
  if (token) {
    headers.Authorization = `Bearer ${typeof token === 'function' ? await token(name, scopes) : token}`;
  }
}

/**
 * Writes the query. A later record wins over an earlier one: a single value takes the place of the old
 * one, a list goes to the end.
 */
export function setSearchParams(url: UrlParts, ...records: (QueryRecord | undefined)[]): void {
  const values = new Map<string, string[]>();
  for (const record of records) {
    for (const key in record) {
      const value = record[key];
      if (value === undefined) continue;
      if (Array.isArray(value)) {
        values.delete(key);
        if (value.length > 0) values.set(key, value.map(String));
      } else {
        values.set(key, [String(value)]);
      }
    }
  }
  const pairs: string[] = [];
  for (const [key, texts] of values) {
    for (const text of texts) pairs.push(`${encodeFormText(key)}=${encodeFormText(text)}`);
  }
  url.search = pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

export function toPathString(url: UrlParts): string {
  return url.pathname + url.search + url.hash;
}

/** A text goes out as it stands, anything else as JSON. */
export function serializeDataIfNeeded(
  value: unknown,
  options: RequestOptions,
  configuration?: Configuration,
): unknown {
  const isJson = !configuration || configuration.isJsonMime(options.headers?.['Content-Type']);
  if (typeof value !== 'string' && isJson) return JSON.stringify(value ?? {});
  return value ?? '';
}

export function createRequestFunction<Answer>(
  request: BuiltRequest,
  defaultHttpClient: HttpClient,
  defaultBasePath: string,
  configuration?: Configuration,
) {
  return async (
    httpClient = defaultHttpClient,
    basePath = defaultBasePath,
  ): Promise<HttpResponse<Answer>> => {
    const answer = await httpClient.request<Answer>({
      ...request.options,
      url: (configuration?.basePath || basePath) + request.url,
    });
    if (request.options.responseType !== 'any') {
      takeOutOddities(answer.data, request.url.replace(/\?.*/s, ''));
    }
    return answer;
  };
}
