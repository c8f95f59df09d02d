import { act, renderHook } from '@testing-library/react-native';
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
