import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { SavedSection } from './saved-sections';
import { useLookedAtRow } from './use-looked-at-row';

const section = (title: string, ids: string[]) =>
  ({ title, rows: ids.map((id) => ({ kind: 'case', id })) }) as unknown as SavedSection;

it('finds people at the home with which a row began when they come back to that row', () => {
  const onLook = jest.fn();
  const sections = [section('Til salg', ['a', 'b', 'c']), section('Til leje', ['d'])];
  const { result } = renderHook(useLookedAtRow, {
    initialProps: { scroller: { current: null }, sections, startAt: 'b', onLook },
  });
  for (const [index, row] of sections.entries()) {
    result.current.onRowLayout(row, { x: 0, y: index * 400, width: 1000, height: 400 });
  }
  for (const [y, home] of [
    [400, 'd'],
    [0, 'b'],
  ] as const) {
    const event = { contentOffset: { x: 0, y }, layoutMeasurement: { width: 1000, height: 400 } };
    act(() => result.current.onScroll({ nativeEvent: event } as NativeSyntheticEvent<NativeScrollEvent>));
    expect(onLook).toHaveBeenLastCalledWith(home);
  }
});
