import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { throwError } from 'rxjs';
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

it('names what the error speaks of', () => {
  render(<Toasts />);
  const trouble = { title: 'Søgning kunne ikke slettes', message: 'Prøv igen senere.' };
  const fail = (id: string, name: string) =>
    throwError(() => new Error('down'))
      .pipe(toastsService.tellFailure(trouble, id, () => name))
      .subscribe({ error: () => {} });
  act(() => {
    fail('a', 'Fyn');
    fail('b', 'Aarhus');
  });
  expect(
    screen.getByRole('button', { name: 'Søgning kunne ikke slettes. Fyn · Aarhus. Prøv igen senere. Luk' }),
  ).toBeOnTheScreen();
});
