/*
 * Renders the question in a `SheetHost` with `isVisible` fixed, so the dialog stays open through
 * all the presses, and checks after each one which callback has run.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { Text } from '@/ui/ui-atoms/text/text';
import { AlertModal } from './alert-modal';

it('is answered by its two controls, not by a press beside it', () => {
  const [onOK, onCancel] = [jest.fn(), jest.fn()];
  render(
    <SheetHost>
      <AlertModal isVisible onOK={onOK} onCancel={onCancel}>
        <Text>Forlad appen?</Text>
      </AlertModal>
    </SheetHost>,
  );
  expect(screen.getByText('Forlad appen?')).toBeOnTheScreen();
  // The backdrop counts as hidden from accessibility, so the query finds it only with hidden
  // elements included.
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  expect([onOK.mock.calls, onCancel.mock.calls]).toEqual([[], []]);
  fireEvent.press(screen.getByRole('button', { name: 'Ok' }));
  expect([onOK.mock.calls.length, onCancel.mock.calls.length]).toEqual([1, 0]);
  // Ok did not close the dialog, so the other control can still be pressed.
  fireEvent.press(screen.getByRole('button', { name: 'Annuller' }));
  expect(onCancel).toHaveBeenCalledTimes(1);
});
