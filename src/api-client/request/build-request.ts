import type { Operation, QueryColumn } from '@/api-client/operations/operation';
import type { Members, QueryForm } from '@/api-client/operations/query-parameters';
import type { Configuration } from './configuration';
import { encodeUriText } from './form-encoding';
import {
  assertParamExists,
  COLLECTION_FORMATS,
  serializeDataIfNeeded,
  setBasicAuthToObject,
  setBearerAuthToObject,
  setSearchParams,
  toPathString,
} from './request-functions';
import type { BuiltRequest, QueryRecord, QueryValue, RequestOptions } from './request-options';

export type ParameterRecord = { readonly [name: string]: unknown };

/** Turns the values of one call into a request, as the operation's row says. */
export async function buildRequest(
  name: string,
  operation: Operation,
  parameters: ParameterRecord,
  callOptions: RequestOptions = {},
  configuration?: Configuration,
): Promise<BuiltRequest> {
  for (const parameter of operation.positions.slice(0, operation.requiredCount)) {
    assertParamExists(name, parameter, parameters[parameter]);
  }
  const baseOptions = configuration?.baseOptions;
  const options: RequestOptions = {
    method: operation.method,
    ...(operation.isUnread && { responseType: 'any' }),
    ...baseOptions,
    // Nobody is led away from what they read because a report got lost.
    ...(operation.isReport && { isToPortal: false }),
    ...callOptions,
  };

  const headers: Record<string, string> = {};
  if (operation.auth === 'basic') setBasicAuthToObject(options, configuration);
  if (operation.auth === 'bearer') await setBearerAuthToObject(headers, configuration);
  if (operation.body) headers['Content-Type'] = 'application/json';
  options.headers = { ...headers, ...baseOptions?.headers, ...callOptions.headers };
  if (operation.body) {
    options.data = serializeDataIfNeeded(parameters[operation.body], options, configuration);
  }

  const url = { pathname: fillPath(operation.path, parameters), search: '', hash: '' };
  setSearchParams(url, toQuery(operation.query, parameters), callOptions.query);
  return { url: toPathString(url), options };
}

function fillPath(path: string, parameters: ParameterRecord) {
  return path.replace(/\{(\w+)\}/g, (_, name: string) => encodeUriText(String(parameters[name])));
}

function toQuery(columns: readonly QueryColumn[], parameters: ParameterRecord): QueryRecord {
  const query: Record<string, QueryValue | readonly QueryValue[]> = {};
  for (const { name, key, form } of columns) {
    const value = parameters[name];
    if (value === undefined || (!value && LEFT_OUT_WHEN_EMPTY.has(form))) continue;
    query[key] = WRITE[form](value);
  }
  return query;
}

const LEFT_OUT_WHEN_EMPTY: ReadonlySet<QueryForm> = new Set(['repeated', 'joined', 'ifSet']);

// The compiler has checked the values where the call stands.
const WRITE: { [form in QueryForm]: (value: unknown) => QueryValue | readonly QueryValue[] } = {
  single: (value) => value as QueryValue,
  repeated: (value) => [...(value as Members<QueryValue>)],
  joined: (value) => [...(value as Members<QueryValue>)].join(COLLECTION_FORMATS.csv),
  date: (value) => (value instanceof Date ? value.toISOString().slice(0, 10) : (value as string)),
  ifSet: (value) => value as QueryValue | readonly QueryValue[],
};
