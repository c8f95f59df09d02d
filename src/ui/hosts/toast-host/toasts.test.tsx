import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { throwError } from 'rxjs';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { AboveKeyboard } from '@/platform/keyboard/above-keyboard';
import { Toasts } from './toasts';

it('takes a message away by a press, and lets it go by itself', () => {
  jest.useFakeTimers();
  render(<Toasts />);
  act(() => toastsService.showSuccess({ title: 'Gemt', message: '' }));
  fireEvent.press(screen.getByText('Gemt'));
  expect(screen.queryByText('Gemt')).toBeNull();
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});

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

it('keeps fields above the keyboard while an error pushes them down', async () => {
  const [screenHeight, keyboardHeight] = [800, 300];
  render(
    <Toasts>
      <AboveKeyboard testID="form" />
    </Toasts>,
  );
  act(() => toastsService.showError({ title: 'Noget gik galt', message: '' }));
  const error = screen.getByRole('button', { name: /^Noget gik galt/ });
  fireEvent(error, 'layout', { nativeEvent: { layout: { height: 70 } } });
  const [app] = screen.toJSON() as unknown as ReactTestRendererJSON[];
  const { paddingTop } = StyleSheet.flatten(app?.props.style);
  await act(async () => {
    const layout = { x: 0, y: 0, width: 400, height: screenHeight - paddingTop };
    fireEvent(screen.getByTestId('form'), 'layout', { persist: () => {}, nativeEvent: { layout } });
    DeviceEventEmitter.emit('keyboardWillShow', {
      endCoordinates: { screenY: screenHeight - keyboardHeight, height: keyboardHeight },
    });
  });
  expect(screen.getByTestId('form')).toHaveStyle({ paddingBottom: keyboardHeight });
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
