import { concat, defer, EMPTY, type Observable, take } from 'rxjs';
import { unlessDone } from './unless-done';

type Sending<Added> = {
  send: () => Observable<Added>;
  /** Gives nothing if the backend has no such thing. */
  findSent: () => Observable<Added>;
  /** An earlier attempt may have got it there. */
  wasSent: boolean;
};

/** Adds nothing twice because its answer was lost, or the app ended before it came. */
export function addOnce<Added>({ send, findSent, wasSent }: Sending<Added>): Observable<Added> {
  return concat(wasSent ? findSent() : EMPTY, defer(send).pipe(unlessDone(findSent, () => true))).pipe(
    take(1),
  );
}
