import { filter, type OperatorFunction } from 'rxjs';

/** Lets through only what a stream really has. */
export function isNotNullOrUndefined<Value>(): OperatorFunction<Value, NonNullable<Value>> {
  return filter((value): value is NonNullable<Value> => value !== null && value !== undefined);
}
