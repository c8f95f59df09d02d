import { fireEvent, render, screen } from '@testing-library/react-native';
import { Sorting } from './sorting';

const NEW = { type: 'timeOnMarket', label: 'Nye' };
const PRICE = { type: 'price', label: 'Pris' };
const lists = { visibleOptions: [NEW], dropdownOptions: [PRICE], dropdownPlaceholder: 'Flere' };

it.each([
  ['a choice in the open', { selectedValue: 'timeOnMarket' }, true, 'Flere', false],
  ['a choice out of the list', { selectedValue: 'price' }, false, 'Pris', false],
  ['an open list', { selectedValue: 'timeOnMarket', isOpen: true }, true, 'Flere', true],
])('tells of %s', (_, state, isNewChecked, dropdownLabel, isExpanded) => {
  render(<Sorting {...lists} {...state} />);
  expect(screen.getByRole('radio', { name: 'Nye', checked: isNewChecked })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: dropdownLabel, expanded: isExpanded })).toBeOnTheScreen();
});

it('leaves the direction to the list that it opens', () => {
  const onSelectionChange = jest.fn();
  const onOpenModal = jest.fn();
  render(<Sorting {...lists} onSelectionChange={onSelectionChange} onOpenModal={onOpenModal} />);
  fireEvent.press(screen.getByRole('button', { name: /^Sortering/ }));
  expect(onOpenModal).toHaveBeenCalledTimes(1);
  expect(onSelectionChange).not.toHaveBeenCalled();
});

it('shrinks to one button that names the current choice', () => {
  const { rerender } = render(<Sorting dropdownOptions={[PRICE]} selectedValue="price" />);
  expect(screen.getByRole('button', { name: 'Pris' })).toBeOnTheScreen();
  rerender(<Sorting dropdownOptions={[PRICE]} selectedValue="address" />);
  expect(screen.getByRole('button', { name: 'Flere sorter..' })).toBeOnTheScreen();
});
