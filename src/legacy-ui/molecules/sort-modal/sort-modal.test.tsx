/*
 * Follows one visit to the sheet, from the first press to "Færdig", and reads the choice from the
 * accessible name of the checked row. The sheet is rendered inside a `SheetHost`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { DOUBLE_TAP_MS } from '@/ui/ui-atoms/press-area/double-tap';
import { SortModal } from './sort-modal';

it('turns the order round by a second press, and tells of the choice at the end', () => {
  // Lets the test step past the double tap limit without waiting.
  jest.useFakeTimers();
  // Both callbacks write to one list, so their order is tested too.
  const calls: unknown[] = [];
  render(
    <SheetHost>
      <SortModal
        show
        sort={{ type: 'price', ascending: true }}
        sortType="cases"
        onSelectSort={(sort) => calls.push(sort)}
        onPressClose={() => calls.push('close')}
      />
    </SheetHost>,
  );
  // Price is chosen and ascending at the start, so the first press already turns it round.
  fireEvent.press(screen.getByText('Pris'));
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Pris, faldende');
  fireEvent.press(screen.getByText('m²-pris'));
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('m²-pris, stigende');
  // The second tap of a double tap is none.
  fireEvent.press(screen.getByText('m²-pris'));
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('m²-pris, stigende');
  act(() => jest.advanceTimersByTime(DOUBLE_TAP_MS));
  fireEvent.press(screen.getByText('m²-pris'));
  // Four presses have changed the sheet, but the parent has heard of none.
  expect(calls).toEqual([]);
  fireEvent.press(screen.getByText('Færdig'));
  expect(calls).toEqual([{ type: 'perAreaPrice', ascending: false }, 'close']);
  jest.useRealTimers();
});
