import type { QueryParameterName } from '@/api-client/operations/query-parameters';
import { queryParameters } from '@/api-client/operations/query-parameters';

/** The query of a request as the server decodes it: a key that stands there twice holds a list. */
export type RawQuery = Readonly<Record<string, string | readonly string[] | undefined>>;

/** Reads the values of a query under the names that the client gives them. */
export type SearchQuery = {
  text(name: QueryParameterName): string | undefined;
  /** Absent for a text that is no number, too. */
  number(name: QueryParameterName): number | undefined;
  isTrue(name: QueryParameterName): boolean;
  /** Empty members are dropped, so that "addressTypes=" is an empty list. */
  list(name: QueryParameterName): readonly string[];
  has(name: QueryParameterName): boolean;
};

export function readQuery(raw: RawQuery): SearchQuery {
  const valuesOf = (name: QueryParameterName) => {
    const value = raw[queryParameters[name].key ?? name];
    return value === undefined ? [] : typeof value === 'string' ? [value] : value;
  };
  const text = (name: QueryParameterName) => valuesOf(name)[0] || undefined;

  return {
    text,
    number(name) {
      const value = Number(text(name) ?? Number.NaN);
      return Number.isFinite(value) ? value : undefined;
    },
    isTrue: (name) => text(name) === 'true',
    list(name) {
      const values = valuesOf(name);
      const isJoined = queryParameters[name].form === 'joined';
      return (isJoined ? values.flatMap((value) => value.split(',')) : values).filter(Boolean);
    },
    has: (name) => text(name) !== undefined,
  };
}
