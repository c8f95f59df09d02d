/*
 * Tests the card through what is on the screen and what a screen reader can do, with the search
 * replaced by functions that answer at once or when told to. The filters are constants because the
 * card searches again as soon as it gets another filter object.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SearchCard } from './search-card';
import type { PreviewSearch } from './use-preview-search';

const press = { onPress: jest.fn(), onDelete: jest.fn() };
const first = { areaMin: 80 };
const second = { areaMin: 120 };

it('waits for the first answer, and passes over one that comes too late', () => {
  // Keeps the callback of each search under its filter object, so that the answers can be given in
  // any order.
  const answers = new Map<object, Parameters<PreviewSearch['search']>[1]>();
  const search: PreviewSearch['search'] = (filters, onFound) => answers.set(filters, onFound);
  const { rerender } = render(<SearchCard title="Vejle" filters={first} search={search} {...press} />);
  expect(screen.queryByText('Vejle')).toBeNull();
  rerender(<SearchCard title="Vejle" filters={second} search={search} {...press} />);
  act(() => answers.get(second)?.([], 10));
  expect(screen.getByText('+ 8')).toBeOnTheScreen();
  // Taken in, this late answer would change the text to "+ 0", as 2 - 2 is 0.
  act(() => answers.get(first)?.([], 2));
  expect(screen.getByText('+ 8')).toBeOnTheScreen();
});

it('can only be deleted while the list is edited', () => {
  const search: PreviewSearch['search'] = (_, onFound) => onFound();
  render(<SearchCard title="Vejle" filters={first} search={search} editMode {...press} />);
  fireEvent.press(screen.getByText('+ 0'));
  fireEvent.press(screen.getByLabelText('Slet søgning'));
  expect(press.onPress).not.toHaveBeenCalled();
  expect(press.onDelete).toHaveBeenCalledTimes(1);
});

it('offers its buttons to screen readers, which read the card as one', () => {
  const search: PreviewSearch['search'] = (_, onFound) => onFound();
  const onPressBell = jest.fn();
  render(<SearchCard title="Vejle" filters={first} search={search} onPressBell={onPressBell} {...press} />);
  // A screen reader names the action by its label, which is the key in the card's `actions`.
  const bell = { nativeEvent: { actionName: 'Beskeder om søgningen' } };
  fireEvent(screen.getByRole('link', { name: 'Vejle' }), 'accessibilityAction', bell);
  expect(onPressBell).toHaveBeenCalledTimes(1);
});
