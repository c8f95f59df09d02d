import { httpClient } from './http-client';

/**
 * For the browser. Who leaves the page ends the app, and with it all requests. Nobody may take that for a failure and
 * give up what is to be done at the next start, unless the very same page is shown again.
 */
export function endRequestsWithPage() {
  let isLeft = false;
  window.addEventListener('pagehide', () => {
    isLeft = true;
  });
  window.addEventListener('pageshow', () => {
    isLeft = false;
  });
  httpClient.interceptors.response.use(undefined, async (error) => {
    if (isLeft) await new Promise((resolve) => window.addEventListener('pageshow', resolve, { once: true }));
    throw error;
  });
}
