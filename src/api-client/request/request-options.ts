import type { HttpRequest } from '@/platform/http/http-client';

/** Options of one call or of all calls of an API object. What is not named here goes on to the HTTP client. */
export type RequestOptions = Partial<HttpRequest> & {
  /** Laid over the query that the operation writes. */
  query?: QueryRecord;
};

export type QueryRecord = { readonly [key: string]: QueryValue | readonly QueryValue[] | undefined };
export type QueryValue = string | number | boolean | null;

/** A request but for the part of its address that the configuration knows. */
export type BuiltRequest = {
  /** Path and query. */
  url: string;
  options: RequestOptions;
};
