import {
  type QueryForm,
  type QueryParameterName,
  type QueryParameterValue,
  queryParameters,
} from './query-parameters';
import type { RequestBodies, RequestBodyName } from './request-bodies';

/** One operation of the backend as a row of data: all that a request to it needs, and the types of both ends. */
export type Operation<
  Answer = unknown,
  Parameters = object,
  Positions extends readonly unknown[] = readonly unknown[],
> = {
  method: HttpMethod;
  /** With the name of a parameter in braces. */
  path: string;
  /** In the order in which they are written, which is not that of the positions. */
  query: readonly QueryColumn[];
  /** The parameter that goes out as JSON. */
  body?: RequestBodyName;
  auth?: Auth;
  /** The required parameters come first. */
  positions: readonly string[];
  requiredCount: number;
  isUnread: boolean;
  /** Only tells the backend what people do, who notice nothing of it. */
  isReport?: boolean;
  /** Carries the types only. */
  types?: { answer: Answer; parameters: Parameters; positions: Positions };
};

type HttpMethod = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** A bearer operation sends the token of the signed-in user. */
type Auth = 'bearer' | 'basic';

export type QueryColumn = { name: string; key: string; form: QueryForm };

/** Makes the rows of operations with this answer, in which only what can be used is left. */
export function answers<Answer>() {
  return rowMakers<Answer>(false);
}

/** The same for answers that are handed on as they come, be they JSON or another text: their fields may mean anything. */
export function unread<Answer = unknown>() {
  return rowMakers<Answer>(true);
}

function rowMakers<Answer>(isUnread: boolean) {
  return {
    get: rowMaker<Answer>('GET', isUnread),
    post: rowMaker<Answer>('POST', isUnread),
    put: rowMaker<Answer>('PUT', isUnread),
    delete: rowMaker<Answer>('DELETE', isUnread),
  };
}

/** A parameter with "!" is required. */
type QueryMark = QueryParameterName | `${QueryParameterName}!`;

function rowMaker<Answer>(method: HttpMethod, isUnread: boolean) {
  return <
    const Path extends string,
    const Query extends readonly QueryMark[] = [],
    Body extends RequestBodyName = never,
    const PathOrder extends readonly PathNames<Path>[number][] = PathNames<Path>,
  >(
    path: Path,
    details: {
      query?: Query;
      body?: Body;
      auth?: Auth;
      isReport?: boolean;
      /** The positions of the path's parameters, where they differ from the path. */
      pathOrder?: PathOrder;
    } = {},
  ): Operation<Answer, ParametersOf<Path, Query, Body>, PositionsOf<PathOrder, Query, Body>> => {
    const marks: readonly QueryMark[] = details.query ?? [];
    const required = [
      ...(details.pathOrder ?? Array.from(path.matchAll(/\{(\w+)\}/g), (match) => match[1] ?? '')),
      ...marks.filter(isRequired).map(nameOf),
      ...(details.body ? [details.body] : []),
    ];
    const optional = marks.filter((mark) => !isRequired(mark)).map(nameOf);
    return {
      method,
      path,
      query: marks.map(toColumn),
      body: details.body,
      auth: details.auth,
      isReport: details.isReport,
      positions: [...required, ...optional],
      requiredCount: required.length,
      isUnread,
    };
  };
}

function toColumn(mark: QueryMark): QueryColumn {
  const name = nameOf(mark);
  const { form, key = name } = queryParameters[name];
  return { name, key, form };
}

function isRequired(mark: QueryMark) {
  return mark.endsWith('!');
}

function nameOf(mark: QueryMark) {
  return mark.replace('!', '') as QueryParameterName;
}

type PathNames<
  Path extends string,
  Found extends string[] = [],
> = Path extends `${string}{${infer Name}}${infer Rest}` ? PathNames<Rest, [...Found, Name]> : Found;

type PathValue = string | number;

type RequiredNames<
  Query extends readonly unknown[],
  Found extends QueryParameterName[] = [],
> = Query extends readonly [infer Mark, ...infer Rest]
  ? RequiredNames<Rest, Mark extends `${infer Name extends QueryParameterName}!` ? [...Found, Name] : Found>
  : Found;

type OptionalNames<
  Query extends readonly unknown[],
  Found extends QueryParameterName[] = [],
> = Query extends readonly [infer Mark, ...infer Rest]
  ? OptionalNames<Rest, Mark extends QueryParameterName ? [...Found, Mark] : Found>
  : Found;

type ParametersOf<
  Path extends string,
  Query extends readonly QueryMark[],
  Body extends RequestBodyName,
> = Flat<
  { [name in PathNames<Path>[number]]: PathValue } & {
    [name in RequiredNames<Query>[number]]: QueryParameterValue<name>;
  } & { [name in Body]: RequestBodies[name] } & {
    [name in OptionalNames<Query>[number]]?: QueryParameterValue<name>;
  }
>;

type PositionsOf<
  PathOrder extends readonly string[],
  Query extends readonly QueryMark[],
  Body extends RequestBodyName,
> = [
  ...{ [position in keyof PathOrder]: PathValue },
  ...ValuesOf<RequiredNames<Query>>,
  ...([Body] extends [never] ? [] : [RequestBodies[Body]]),
  ...Partial<ValuesOf<OptionalNames<Query>>>,
];

type ValuesOf<Names extends readonly QueryParameterName[]> = {
  [position in keyof Names]: QueryParameterValue<Names[position]>;
};

/** Reads as one record in messages of the compiler. */
type Flat<Record> = { [name in keyof Record]: Record[name] };
