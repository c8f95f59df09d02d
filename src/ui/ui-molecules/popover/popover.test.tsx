import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { Popover } from './popover';

it('stays open after a double tap whose second half is handled late', () => {
  jest.useFakeTimers();
  render(
    <Popover label="Boligareal" content={<Text>Arealet fra BBR</Text>}>
      <Text>106 m²</Text>
    </Popover>,
  );
  const now = performance.now();
  fireEvent.press(screen.getByRole('button'), { timeStamp: now });
  jest.advanceTimersByTime(2000);
  fireEvent.press(screen.getByLabelText('Luk'), { timeStamp: now + 200 });
  expect(screen.getByText('Arealet fra BBR')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Luk'), { timeStamp: now + 2000 });
  expect(screen.queryByText('Arealet fra BBR')).toBeNull();
  jest.useRealTimers();
});

it('closes when the tablet is turned, but not for a keyboard', () => {
  const popoverIn = (width: number, height: number) => (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <Popover label="Boligareal" content={<Text>Arealet fra BBR</Text>}>
        <Text>106 m²</Text>
      </Popover>
    </SafeAreaFrameContext>
  );
  const { rerender } = render(popoverIn(1024, 1366));
  fireEvent.press(screen.getByRole('button'));
  rerender(popoverIn(1024, 900));
  expect(screen.getByText('Arealet fra BBR')).toBeOnTheScreen();
  rerender(popoverIn(1366, 1024));
  expect(screen.queryByText('Arealet fra BBR')).toBeNull();
});
