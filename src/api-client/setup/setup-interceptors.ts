import { httpClient } from '@/platform/http/http-client';

/** To be called once: every further call would install the interceptors again. */
export function setupInterceptors(): void {
  // Nobody is signed in: the backend would refuse an empty token even where it needs none.
  httpClient.interceptors.request.use((request) => {
    if (request.headers?.Authorization !== 'Bearer ') return request;
    const { Authorization, ...headers } = request.headers;
    return { ...request, headers };
  });

  // The backend's look-ups by address key read a plus sign only as it stands.
  httpClient.interceptors.request.use((request) =>
    request.url.includes('/address/') ? { ...request, url: request.url.replace(/%2B/g, '+') } : request,
  );
}
