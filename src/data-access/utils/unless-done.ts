import { catchError, filter, type Observable, type OperatorFunction, throwIfEmpty } from 'rxjs';
import { HttpError } from '@/platform/http/http-error';
import { isGone } from './is-gone';

/**
 * Lets a change fail only if the backend has refused it, or a look there does not find it done: sometimes nothing but the
 * answer is lost.
 */
export function unlessDone<Answer, Found>(
  look: () => Observable<Found>,
  isDone: (found: Found) => boolean,
): OperatorFunction<Answer, Answer | Found> {
  return catchError((error) => {
    // What is not there may just be what was to be removed.
    if (isRefusal(error) && !isGone(error)) throw error;
    return look().pipe(
      filter(isDone),
      throwIfEmpty(() => error),
    );
  });
}

function isRefusal(error: unknown) {
  const status = error instanceof HttpError ? error.response?.status : undefined;
  return status !== undefined && status >= 400 && status < 500;
}
