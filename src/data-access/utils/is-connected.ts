import { from, map, type Observable } from 'rxjs';
import { reachability } from '@/platform/reachability/reachability';
import { logFailure } from './log-failure';

/** Without a connection, a request nobody asked for would lead from what can still be read to the page about that. */
export function isConnected(): Observable<boolean> {
  return from(reachability.fetch()).pipe(
    map(({ isInternetReachable }) => isInternetReachable !== false),
    logFailure('warn', 'Failed to look for a connection due to:', true),
  );
}
