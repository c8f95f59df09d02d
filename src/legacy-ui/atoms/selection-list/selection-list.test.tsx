/*
 * Renders the list with the real year steps, then checks its rows, the row ticked at first and
 * what a press changes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { soldYearSteps } from '@/legacy-ui/hooks/filter-hooks/filter-steps';
import { SelectionList } from './selection-list';

it('offers two years at a time, the newest first', () => {
  const onValueChange = jest.fn();
  render(
    <SelectionList
      aria-label="Handelsår"
      steps={soldYearSteps}
      values={[1995]}
      addPlusOnEnd
      onValueChange={onValueChange}
    />,
  );
  const rows = screen.getAllByRole('radio');
  // The newest year has no partner and makes a row by itself, beside 15 full pairs.
  expect(rows).toHaveLength(16);
  expect(rows[0]).toHaveTextContent('2022+');
  expect(rows[15]).toHaveTextContent('1992 - 1994');
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('1994 - 1996');
  fireEvent.press(screen.getByText('2020 - 2022'));
  // The caller gets the years in the pair, while the text ends with the year after them.
  expect(onValueChange).toHaveBeenCalledWith([2020, 2021]);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('2020 - 2022');
});
