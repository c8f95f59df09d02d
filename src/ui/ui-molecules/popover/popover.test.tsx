import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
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
