import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './button';

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Gem bolig' }));

it('can be pressed while it loads, and keeps its name', () => {
  const onPress = jest.fn();
  render(
    <Button variant="secondary" loading onPress={onPress}>
      Gem bolig
    </Button>,
  );
  expect(screen.getByRole('button')).toBeBusy();
  press();
  expect(onPress).toHaveBeenCalledWith();
});

it('ignores presses while it is disabled', () => {
  const onPress = jest.fn();
  render(
    <Button disabled onPress={onPress}>
      Gem bolig
    </Button>,
  );
  press();
  expect(onPress).not.toHaveBeenCalled();
});
