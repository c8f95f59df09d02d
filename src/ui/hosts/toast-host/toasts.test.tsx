import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { Toasts } from './toasts';

it('lets people close an error, which nothing else takes away', () => {
  jest.useFakeTimers();
  render(<Toasts />);
  act(() => {
    toastsService.showError({ title: 'Noget gik galt', message: 'Prøv igen senere.' });
    toastsService.showSuccess({ title: 'Gemt', message: '' });
  });
  expect(screen.getByText('Gemt')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByText('Gemt')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Noget gik galt. Prøv igen senere. Luk' }));
  expect(screen.queryByText('Noget gik galt')).toBeNull();
  jest.useRealTimers();
});
