import { catchError, filter, type Observable, type OperatorFunction, throwIfEmpty } from 'rxjs';

/** Lets a change fail only if a look at the backend does not find it done: sometimes nothing but the answer is lost. */
export function unlessDone<Answer, Found>(
  look: () => Observable<Found>,
  isDone: (found: Found) => boolean,
): OperatorFunction<Answer, Answer | Found> {
  return catchError((error) =>
    look().pipe(
      filter(isDone),
      throwIfEmpty(() => error),
    ),
  );
}
