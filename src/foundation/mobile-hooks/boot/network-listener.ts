import { foreground } from '@/platform/foreground/foreground';
import { httpClient } from '@/platform/http/http-client';
import { HttpError } from '@/platform/http/http-error';
import {
  type NavigationRef,
  navigateWhenReady,
  whenNavigationReady,
} from '../../mobile-app-state/when-navigation-ready';

let isListening = false;

/**
 * From the first call on, a request to the portal's backend that finds no connection opens the page about it, and
 * still fails. Somebody else's service that does not answer is no reason to leave what people look at.
 */
export function listenToNetwork(navigation?: NavigationRef) {
  if (isListening) return;
  isListening = true;
  httpClient.interceptors.response.use(undefined, (error) => {
    if (isConnectionLost(error)) {
      // The error itself may hold what was sent, and with it who is signed in.
      const { method, url, sentAt } = error.request;
      console.log('Request timeout error:', error.message, method, url);
      if (navigation) tellLostConnection(navigation, sentAt);
    }
    throw error;
  });
}

async function tellLostConnection(navigation: NavigationRef, sentAt: number) {
  // Without a connection the first requests fail before there is any screen.
  await whenNavigationReady(navigation);
  // What the app has slept through fails when people come back to it, however good their connection.
  if (!foreground.hasSleptSince(sentAt)) navigateWhenReady(navigation, 'no-internet');
}

function isConnectionLost(error: unknown): error is HttpError {
  return (
    error instanceof HttpError &&
    /timeout|Network Error/.test(error.message) &&
    error.request.isToPortal === true
  );
}
