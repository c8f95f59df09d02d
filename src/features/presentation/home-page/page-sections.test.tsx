import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { View, type ViewInstance } from 'react-native';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { PageSections } from './page-sections';

it('counts a section once, also when it failed and begins anew', () => {
  jest.useFakeTimers();
  let top = 0;
  jest
    .spyOn(View.prototype as ViewInstance, 'measure')
    .mockImplementation((answer) => answer(0, 0, 390, 300, 0, top));
  const [onBegin, onSeeSection] = [jest.fn(), jest.fn()];
  render(
    <PageSections
      sections={[{ name: 'visits', Section: Failing, room: 300, seenAs: 'market stats' }]}
      sectionProps={{ onBegin }}
      onSeeSection={onSeeSection}
    />,
  );
  // Below the window it begins anew.
  for (const place of [100, 100, 900, 100]) {
    top = place;
    act(() => jest.advanceTimersByTime(1000));
  }
  expect(onBegin).toHaveBeenCalledTimes(2);
  expect(onSeeSection.mock.calls).toEqual([['market stats']]);
});

function Failing({ onBegin }: { onBegin: () => void }) {
  useKeepRoom(false, true);
  useEffect(onBegin, [onBegin]);
  return null;
}
