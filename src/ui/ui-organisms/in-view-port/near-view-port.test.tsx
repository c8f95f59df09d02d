import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text, View, type ViewInstance } from 'react-native';
import { NearViewPort, useKeepRoom } from './near-view-port';

let top: number;

beforeEach(() => {
  jest.useFakeTimers();
  jest
    .spyOn(View.prototype as ViewInstance, 'measure')
    .mockImplementation((answer) => answer(0, 0, 390, 300, 0, top));
});

it('draws what comes near the window, and keeps it when it is far away again', () => {
  render(
    <NearViewPort room={300}>
      <Text>Skoler</Text>
    </NearViewPort>,
  );
  const isDrawnAt = (place: number) => {
    top = place;
    act(() => jest.advanceTimersByTime(400));
    return screen.queryByText('Skoler') !== null;
  };
  // The window is 844 high in here.
  expect([3000, 1700, 1600, 3000].map(isDrawnAt)).toEqual([false, false, true, true]);
});

it('keeps the room of what still loads, and then gives it up slowly', () => {
  top = 0;
  const page = (isLoading: boolean) => (
    <NearViewPort room={300}>
      <Section isLoading={isLoading} />
    </NearViewPort>
  );
  const { rerender } = render(page(true));
  const roomAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return screen.root.props.jestAnimatedStyle.value.minHeight;
  };
  expect([roomAfter(400), screen.queryByLabelText('Indlæser') !== null]).toEqual([300, true]);
  rerender(page(false));
  expect([300, 300].map(roomAfter)).toEqual([expect.closeTo(150, -2), 0]);
});

it('begins anew with what has failed when it is scrolled past, and only then', () => {
  const begin = jest.fn();
  render(
    <NearViewPort room={300}>
      <Failing onBegin={begin} />
    </NearViewPort>,
  );
  const beginningsAt = (place: number) => {
    top = place;
    act(() => jest.advanceTimersByTime(1000));
    return begin.mock.calls.length;
  };
  expect([1000, 500, 900, 1200, 100, -2000, 100, 900].map(beginningsAt)).toEqual([1, 1, 2, 2, 2, 2, 2, 3]);
});

function Failing({ onBegin }: { onBegin: () => void }) {
  useKeepRoom(false, true);
  useEffect(onBegin, [onBegin]);
  return null;
}

function Section({ isLoading }: { isLoading: boolean }) {
  useKeepRoom(isLoading);
  return null;
}
