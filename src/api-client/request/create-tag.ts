import {
  type OperationAnswer,
  type OperationName,
  type OperationParameters,
  type OperationPositions,
  operations,
} from '@/api-client/operations/operations';
import {
  type HttpClient,
  type HttpResponse,
  httpClient as sharedHttpClient,
} from '@/platform/http/http-client';
import { BaseAPI } from './base-api';
import { buildRequest, type ParameterRecord } from './build-request';
import type { Configuration } from './configuration';
import { BASE_PATH, createRequestFunction } from './request-functions';
import type { BuiltRequest, RequestOptions } from './request-options';

/**
 * Gives the operations of one tag in four forms: builders of requests, functions that make a request
 * ready for sending, functions that send it, and a class whose methods take one record.
 */
export function createTag<const Names extends readonly OperationName[]>(...names: Names) {
  type Name = Names[number];

  function paramCreator(configuration?: Configuration) {
    return toRecord<{ [name in Name]: (...values: Positions<name>) => Promise<BuiltRequest> }>(
      names,
      (name) =>
        (...values) =>
          buildFromPositions(name, values, configuration),
    );
  }

  function fp(configuration?: Configuration) {
    return toRecord<{ [name in Name]: (...values: Positions<name>) => Promise<Send<name>> }>(
      names,
      (name) =>
        (...values) =>
          prepareFromPositions(name, values, configuration),
    );
  }

  function factory(configuration?: Configuration, basePath?: string, httpClient?: HttpClient) {
    return toRecord<{ [name in Name]: (...values: Positions<name>) => Answered<name> }>(
      names,
      (name) =>
        async (...values) => {
          const send = await prepareFromPositions(name, values, configuration);
          return send(httpClient, basePath);
        },
    );
  }

  class Api extends BaseAPI {}
  Object.assign(Api.prototype, toRecord<object>(names, methodOf));

  return {
    paramCreator,
    fp,
    factory,
    Api: Api as new (
      ...settings: ConstructorParameters<typeof BaseAPI>
    ) => BaseAPI & { [name in Name]: Method<name> },
  };
}

type Answered<Name extends OperationName> = Promise<HttpResponse<OperationAnswer<Name>>>;

/** Sends a request that is ready, through this client or to this base path if given. */
type Send<Name extends OperationName> = (httpClient?: HttpClient, basePath?: string) => Answered<Name>;

type Positions<Name extends OperationName> = [...OperationPositions<Name>, options?: RequestOptions];

/** The record may be left out when nothing in it is required, and there is none when it would be empty. */
type Method<Name extends OperationName> = [keyof OperationParameters<Name>] extends [never]
  ? (options?: RequestOptions) => Answered<Name>
  : object extends OperationParameters<Name>
    ? (parameters?: OperationParameters<Name>, options?: RequestOptions) => Answered<Name>
    : (parameters: OperationParameters<Name>, options?: RequestOptions) => Answered<Name>;

function toRecord<Functions>(
  names: readonly OperationName[],
  make: (name: OperationName) => (...values: unknown[]) => unknown,
): Functions {
  const functions: unknown = Object.fromEntries(names.map((name) => [name, make(name)]));
  return functions as Functions;
}

function buildFromPositions(name: OperationName, values: unknown[], configuration?: Configuration) {
  const { positions } = operations[name];
  const parameters = Object.fromEntries(positions.map((parameter, index) => [parameter, values[index]]));
  const options = values[positions.length] as RequestOptions | undefined;
  return buildRequest(name, operations[name], parameters, options, configuration);
}

async function prepareFromPositions(name: OperationName, values: unknown[], configuration?: Configuration) {
  const request = await buildFromPositions(name, values, configuration);
  return createRequestFunction(request, sharedHttpClient, BASE_PATH, configuration);
}

function methodOf(name: OperationName) {
  const operation = operations[name];
  const takesRecord = operation.positions.length > 0;
  return async function (this: BaseAPI, ...given: unknown[]) {
    const parameters = (takesRecord ? given[0] : undefined) as ParameterRecord | undefined;
    const options = (takesRecord ? given[1] : given[0]) as RequestOptions | undefined;
    const request = await buildRequest(name, operation, parameters ?? {}, options, this.configuration);
    return createRequestFunction(request, this.httpClient, this.basePath, this.configuration)();
  };
}
