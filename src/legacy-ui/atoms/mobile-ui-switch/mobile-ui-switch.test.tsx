import { fireEvent, render, screen } from '@testing-library/react-native';
import { MobileUiSwitch } from './mobile-ui-switch';

it('asks for the other state and waits for the caller to give it', () => {
  const onValueChange = jest.fn();
  render(<MobileUiSwitch aria-label="Samtykke" active onValueChange={onValueChange} />);
  const consent = screen.getByRole('switch', { name: 'Samtykke' });
  fireEvent(consent, 'valueChange', false);
  expect(onValueChange).toHaveBeenCalledTimes(1);
  expect(onValueChange).toHaveBeenCalledWith(false);
  expect(consent).toBeChecked();
});
