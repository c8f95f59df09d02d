import { catchError, map, type OperatorFunction, of } from 'rxjs';

/** Gives true, or writes the failure to the console and gives false. */
export function orLog(message: string): OperatorFunction<unknown, boolean> {
  return (search$) =>
    search$.pipe(
      map(() => true),
      catchError((error) => {
        console.error(message, error);
        return of(false);
      }),
    );
}
