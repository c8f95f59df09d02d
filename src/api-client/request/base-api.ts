import { type HttpClient, httpClient as sharedHttpClient } from '@/platform/http/http-client';
import type { Configuration } from './configuration';
import { BASE_PATH } from './request-functions';

export class BaseAPI {
  protected readonly configuration?: Configuration;
  protected readonly basePath: string;
  protected readonly httpClient: HttpClient;

  constructor(configuration?: Configuration, basePath = BASE_PATH, httpClient = sharedHttpClient) {
    this.configuration = configuration;
    this.basePath = configuration?.basePath || basePath;
    this.httpClient = httpClient;
  }
}
