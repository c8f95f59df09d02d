import { useMemo } from 'react';
import type { Observable } from 'rxjs';
import { useObservable } from './use-observable';

/**
 * The latest value of a stream that has one at any time, as those of a store do. Shown from the first drawing on, where
 * `useObservable` begins with its initial value and then draws all again.
 */
export function useStored<Value>(stream$: Observable<Value>): Value {
  const present = useMemo(() => presentValue(stream$), [stream$]);
  const [value] = useObservable(stream$, present);
  return value;
}

function presentValue<Value>(stream$: Observable<Value>): Value {
  let present: { value: Value } | undefined;
  stream$
    .subscribe((value) => {
      present = { value };
    })
    .unsubscribe();
  if (!present) throw new Error('A stream that is shown from the start has no value yet');
  return present.value;
}
