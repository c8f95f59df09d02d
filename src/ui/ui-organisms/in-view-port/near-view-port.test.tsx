import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { NearViewPort, useKeepRoom } from './near-view-port';

let top: number;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((answer) => answer(0, top, 390, 300));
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

it('keeps the room of what still loads, and no longer', () => {
  top = 0;
  const page = (isLoading: boolean) => (
    <NearViewPort room={300}>
      <Section isLoading={isLoading} />
    </NearViewPort>
  );
  const { rerender } = render(page(true));
  act(() => jest.advanceTimersByTime(400));
  const hasRoom = () => JSON.stringify(screen.toJSON()).includes('"minHeight":300');
  expect([hasRoom(), screen.queryByLabelText('Indlæser') !== null]).toEqual([true, true]);
  rerender(page(false));
  expect(hasRoom()).toBe(false);
});

function Section({ isLoading }: { isLoading: boolean }) {
  useKeepRoom(isLoading);
  return null;
}
