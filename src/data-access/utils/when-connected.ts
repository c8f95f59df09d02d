import { filter, type Observable, switchMap } from 'rxjs';
import { isConnected } from './is-connected';

/**
 * For signs by which the app asks for something by itself, such as the next screen. Without a connection, people would come
 * back from the page about that only to be led there again.
 */
export function whenConnected(sign$: Observable<unknown>): Observable<true> {
  return sign$.pipe(switchMap(isConnected), filter(Boolean));
}
