/*
 * Presses an unticked box and checks that it only reports `true`, while it stays unticked until
 * the caller changes the prop.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CheckBox } from './check-box';

it('asks for the other value and waits for the caller to give it', () => {
  const onChange = jest.fn();
  render(<CheckBox aria-label="Villa" checked={false} onChange={onChange} />);
  const box = screen.getByRole('checkbox', { name: 'Villa' });
  fireEvent.press(box);
  expect(onChange).toHaveBeenCalledWith(true);
  expect(box).not.toBeChecked();
});
