import { defer, type Observable, retry } from 'rxjs';

const RETRIES = { count: 2, delay: 500 };

/** For answers that the app counts on later and that nobody could ask for anew: one lost answer is not the end. */
export function askAgain<Answer>(ask: () => Observable<Answer>): Observable<Answer> {
  return defer(ask).pipe(retry(RETRIES));
}
