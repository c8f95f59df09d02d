/*
 * Runs the hook with fake timers, in a wrapper that says whether its place is on screen, and takes
 * one failed picture through waiting, a new try and a change of source.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { usePictureTries } from './use-picture-tries';

jest.useFakeTimers();

it('asks for a failed picture again once people see its place, and forgets that when it shows another home', () => {
  // The wrapper reads this when it renders, so a change counts only after `rerender`.
  let isOnScreen = true;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <IsOnScreen value={isOnScreen}>{children}</IsOnScreen>
  );
  const { result, rerender } = renderHook(usePictureTries, { wrapper, initialProps: 'house.jpg' });
  // Longer than the 2000 ms before the first new try.
  const wait = () => act(() => jest.advanceTimersByTime(10_000));

  isOnScreen = false;
  act(() => result.current.reportFailure());
  rerender('house.jpg');
  wait();
  expect(result.current.tries).toBe(0);

  isOnScreen = true;
  rerender('house.jpg');
  wait();
  expect(result.current.tries).toBe(1);
  // No further failure was reported, so no further try is due.
  wait();
  expect(result.current.tries).toBe(1);

  rerender('flat.jpg');
  expect(result.current.tries).toBe(0);
});
