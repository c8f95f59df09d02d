import { httpClient } from '@/platform/http/http-client';
import { settings } from '@/settings';
import type { AskedRequest, Rule } from './control/traffic';
import { createServer, type ServerOptions } from './server';

/**
 * A backend of its own for the tests of one file. The app's services find it although they were made, with the
 * address of the usual one, before it started.
 */
export async function startForTests(options?: Partial<ServerOptions>) {
  const server = await createServer({ port: 0, host: '127.0.0.1', ...options });
  const origin = server.listeningOrigin;
  const redirection = httpClient.interceptors.request.use((request) => ({
    ...request,
    url: request.url.replace(settings.apiBasePath, origin),
  }));
  const control = (path: string, method = 'POST', body?: object) =>
    fetch(`${origin}/control/${path}`, {
      method,
      headers: body && { 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
    });

  return {
    origin,
    /** Delays, refuses or cuts the requests that match. */
    disturb: (rule: Rule) => control('rules', 'POST', rule),
    /** What the app asked since the last reset. */
    requests: async (): Promise<AskedRequest[]> => (await control('requests', 'GET')).json(),
    reset: () => control('reset'),
    close: () => {
      httpClient.interceptors.request.eject(redirection);
      return server.close();
    },
  };
}
