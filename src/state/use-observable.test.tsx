/*
 * Checks what `useObservable` shows over time: the initial value, then those of the stream, and
 * nothing from a stream it no longer follows. The last test counts drawings instead, by way of two
 * small components at the end.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { useEffect } from 'react';
import { BehaviorSubject, Subject } from 'rxjs';
import { useObservable } from './use-observable';

it('shows the initial value first, then what the stream gives', () => {
  const seen: string[] = [];
  const price$ = new BehaviorSubject('1.000');
  const { result } = renderHook(() => {
    const [price] = useObservable(price$, '-');
    seen.push(price);
    return price;
  });
  // The first drawing comes before the layout effect subscribes, so even a subject that holds a
  // value shows '-' once.
  expect(seen[0]).toBe('-');
  expect(result.current).toBe('1.000');
  act(() => price$.next('2.000'));
  expect(result.current).toBe('2.000');
});

it('forgets what the former stream gave as soon as it follows another one', () => {
  const first$ = new BehaviorSubject('Søndergade 1');
  const second$ = new Subject<string>();
  const { result, rerender, unmount } = renderHook(
    ({ home$ }: { home$: Subject<string> }) => useObservable(home$, '')[0],
    { initialProps: { home$: first$ as Subject<string> } },
  );
  rerender({ home$: second$ });
  expect(result.current).toBe('');
  act(() => first$.next('Søndergade 2'));
  expect(result.current).toBe('');
  unmount();
  expect([first$.observed, second$.observed]).toEqual([false, false]);
});

it('leaves the screen alone when the value on it is back at once', () => {
  const onDraw = jest.fn();
  render(<Page isLoading$={new BehaviorSubject(false)} onDraw={onDraw} />);
  expect(onDraw.mock.calls).toEqual([[true]]);
});

type PageProps = { isLoading$: BehaviorSubject<boolean>; onDraw: (isLoading: boolean) => void };

function Page({ isLoading$, onDraw }: PageProps) {
  const [isLoading] = useObservable(isLoading$, true);
  // Runs after the layout effect of `useObservable` has subscribed and been given false. So the
  // state goes from true to false and back before the next drawing.
  useEffect(() => isLoading$.next(true), [isLoading$]);
  return <Content isLoading={isLoading} onDraw={onDraw} />;
}

/**
 * A component of its own, because React may call `Page` once more before it finds the state
 * unchanged; it then leaves the children alone, and `onDraw` is not called again.
 */
function Content({ isLoading, onDraw }: { isLoading: boolean; onDraw: PageProps['onDraw'] }) {
  onDraw(isLoading);
  return null;
}
