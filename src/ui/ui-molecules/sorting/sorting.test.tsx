import { fireEvent, render, screen } from '@testing-library/react-native';
import { Sorting } from './sorting';

const NEW = { type: 'timeOnMarket', label: 'Nye' };
const PRICE = { type: 'price', label: 'Pris' };
const lists = { visibleOptions: [NEW], dropdownOptions: [PRICE], dropdownPlaceholder: 'Flere' };

it.each([
  ['a choice in the open', { selectedValue: 'timeOnMarket' }, ['Nye'], 'Flere'],
  ['a choice out of the list', { selectedValue: 'price' }, ['Pris'], 'Pris'],
  ['an open list', { selectedValue: 'timeOnMarket', isOpen: true }, ['Nye', 'Flere'], 'Flere'],
])('marks %s', (_, state, marked, dropdownLabel) => {
  render(<Sorting {...lists} {...state} />);
  const names = screen.getAllByRole('button', { selected: true });
  expect(names).toHaveLength(marked.length);
  marked.forEach((label, index) => {
    expect(names[index]).toHaveTextContent(label);
  });
  expect(screen.getByText(dropdownLabel)).toBeOnTheScreen();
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
