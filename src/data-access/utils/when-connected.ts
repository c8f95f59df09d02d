import { map, Observable, of, switchMap, take } from 'rxjs';
import { reachability } from '@/platform/reachability/reachability';
import { isConnected } from './is-connected';

/**
 * For signs by which the app asks for something by itself, such as the next screen. Without a connection, people would come
 * back from the page about that only to be led there again. So the last sign waits: a phone that was put away without one
 * may have it back a moment after people return.
 */
export function whenConnected(sign$: Observable<unknown>): Observable<true> {
  return sign$.pipe(
    switchMap(isConnected),
    switchMap((isThere) => (isThere ? of(true) : connected$.pipe(take(1)))),
    map(() => true),
  );
}

const connected$ = new Observable<void>((subscriber) => reachability.onReturn(() => subscriber.next()));
