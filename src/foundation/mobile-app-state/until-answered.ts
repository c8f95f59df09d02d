import { type Observable, retry, skip, take } from 'rxjs';
import { askAgain } from '@/data-access/utils/ask-again';
import { whenConnected } from '@/data-access/utils/when-connected';
import { appQuery } from './app-query';

/** For what the app counts on all the time. What the backend could not tell is asked for anew on the next screen. */
export function untilAnswered<Answer>(ask: () => Observable<Answer>): Observable<Answer> {
  const nextScreen$ = appQuery.currentScreen$.pipe(skip(1), whenConnected, take(1));
  return askAgain(ask).pipe(retry({ delay: () => nextScreen$ }));
}
