import { catchError, type Observable, type OperatorFunction } from 'rxjs';
import { isGone } from './is-gone';

/** For what may have been deleted since, by an earlier attempt or on another device. */
export function ifGone<Answer, Other>(
  goOn: () => Observable<Other>,
): OperatorFunction<Answer, Answer | Other> {
  return catchError((error) => {
    if (!isGone(error)) throw error;
    return goOn();
  });
}
