/*
 * Reports two heights for the content and reads the animated height of the room at chosen moments.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { MovingRoom } from './moving-room';

it('is as high as its content at once, and then changes slowly', () => {
  jest.useFakeTimers();
  render(
    <MovingRoom>
      <Text>Giv samtykke</Text>
    </MovingRoom>,
  );
  const layOut = (height: number) =>
    fireEvent(screen.getByText('Giv samtykke'), 'layout', { nativeEvent: { layout: { height } } });
  // Moves the clock on from where it stands, so the times of several calls add up.
  const heightAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return screen.root.props.jestAnimatedStyle.value.height;
  };
  layOut(90);
  expect(heightAfter(20)).toBe(90);
  // The change waits 100 ms and then takes 500 ms: after 80 ms the height is still 90, after 350
  // ms it is halfway at about 45, and after 650 ms it is 0.
  layOut(0);
  expect([80, 270, 300].map(heightAfter)).toEqual([90, expect.closeTo(45, -1), 0]);
});
