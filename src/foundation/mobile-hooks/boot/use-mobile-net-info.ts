import { reachability } from '@/platform/reachability/reachability';

/** Lets the page about a lost connection try again. */
export function useMobileNetInfo() {
  return { tryInternet };
}

/** Calls back in any case: if there still is no connection, the next request tells. */
async function tryInternet(callback: () => void) {
  try {
    const { isInternetReachable } = await reachability.fetch();
    console.log('@KALVORA - trying to get internet connection: ', isInternetReachable);
  } catch (error) {
    console.warn('Failed to look for a connection due to:', error);
  }
  callback();
}
