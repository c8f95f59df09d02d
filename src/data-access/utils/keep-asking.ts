import { defer, merge, NEVER, type Observable, retry, throwError, timer } from 'rxjs';

const FIRST_PAUSE_MS = 500;
const LONGEST_PAUSE_MS = 30_000;

/** Asks until there is an answer, with growing pauses, which `sooner$` cuts short. Only a final failure ends it. */
export function keepAsking<Answer>(
  ask: () => Observable<Answer>,
  isFinal: (error: unknown) => boolean,
  sooner$: Observable<unknown> = NEVER,
): Observable<Answer> {
  const pauseAfter = (attempts: number) => Math.min(FIRST_PAUSE_MS * 2 ** (attempts - 1), LONGEST_PAUSE_MS);
  return defer(ask).pipe(
    retry({
      delay: (error, attempts) =>
        isFinal(error) ? throwError(() => error) : merge(timer(pauseAfter(attempts)), sooner$),
    }),
  );
}
