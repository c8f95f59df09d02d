import { use, useLayoutEffect, useState } from 'react';
import type { Observable } from 'rxjs';
import { IsLeaving } from './is-leaving';

/** The latest value of a stream, as a list of one; the initial value until the stream has given one. */
export function useObservable<Value>(stream$: Observable<Value>, initial: Value): [Value];
export function useObservable<Value>(stream$: Observable<Value>): [Value | undefined];
export function useObservable<Value>(stream$: Observable<Value>, initial?: Value): [Value | undefined] {
  const [latest, setLatest] = useState({ stream$, value: initial });
  const isLeaving = use(IsLeaving);

  // Before the screen is painted: a value that is there already never shows as a flash of the initial one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is shown when it subscribes, not later
  useLayoutEffect(() => {
    let shown = latest;
    const subscription = stream$.subscribe({
      next: (value) => {
        if (isLeaving.current) return;
        // What is shown already needs no second drawing.
        if (shown.stream$ === stream$ && Object.is(shown.value, value)) return;
        // A value that is back before the next drawing is the one on screen: React then draws nothing anew.
        const isBack = latest.stream$ === stream$ && Object.is(latest.value, value);
        shown = isBack ? latest : { stream$, value };
        setLatest(shown);
      },
      error: (error) => console.error('A stream shown on screen failed due to:', error),
    });
    return () => subscription.unsubscribe();
  }, [stream$]);

  // What another stream gave says nothing about this one.
  return [latest.stream$ === stream$ ? latest.value : initial];
}
