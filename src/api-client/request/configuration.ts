import type { RequestOptions } from './request-options';

type ConfigurationParameters = {
  apiKey?: string | ((name: string) => string | Promise<string>);
  username?: string;
  password?: string;
  accessToken?: string | ((name?: string, scopes?: string[]) => string | Promise<string>);
  /** Scheme, host and path prefix, without a "/" at the end. */
  basePath?: string;
  /** Goes into every request. */
  baseOptions?: RequestOptions;
  formDataCtor?: new () => unknown;
};

/** What one API object sends with all of its requests. */
export class Configuration {
  readonly apiKey: ConfigurationParameters['apiKey'];
  readonly username: ConfigurationParameters['username'];
  readonly password: ConfigurationParameters['password'];
  readonly accessToken: ConfigurationParameters['accessToken'];
  readonly basePath: ConfigurationParameters['basePath'];
  readonly baseOptions: ConfigurationParameters['baseOptions'];
  readonly formDataCtor: ConfigurationParameters['formDataCtor'];

  constructor(parameters: ConfigurationParameters = {}) {
    this.apiKey = parameters.apiKey;
    this.username = parameters.username;
    this.password = parameters.password;
    this.accessToken = parameters.accessToken;
    this.basePath = parameters.basePath;
    this.baseOptions = parameters.baseOptions;
    this.formDataCtor = parameters.formDataCtor;
  }

  isJsonMime(mime?: string | null): boolean {
    return JSON_MIME.test(mime ?? '');
  }
}

const JSON_MIME = /^(application\/json|[^;/ \t]+\/[^;/ \t]+\+json)[ \t]*(;.*)?$/i;
