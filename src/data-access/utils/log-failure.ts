import { catchError, from, type OperatorFunction } from 'rxjs';

/**
 * Writes a failure to the console, with the error after the message, and gives the fallback in its place.
 * Without a fallback the stream just ends.
 */
export function logFailure<Value, Fallback = never>(
  level: 'log' | 'warn' | 'error',
  message: string,
  ...fallback: [] | [Fallback]
): OperatorFunction<Value, Value | Fallback> {
  return catchError((error) => {
    console[level](message, error);
    return from<Fallback[]>(fallback);
  });
}
