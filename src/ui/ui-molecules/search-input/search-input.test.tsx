import { fireEvent, render, screen } from '@testing-library/react-native';
import { DOUBLE_TAP_MS } from '@/ui/ui-atoms/press-area/double-tap';
import { SearchInput, type SearchInputProps } from './search-input';

const TAGS = ['Rødovre', 'Hvidovre', 'Valby'].map((itemName) => ({ groupName: 'By', itemName }));
const HINT = 'Søg på vej, by, område...';

it('names the first place and counts the others', () => {
  const onRemoveTag = jest.fn();
  render(<SearchInput tags={TAGS} onRemoveTag={onRemoveTag} />);
  expect(screen.getByPlaceholderText(HINT)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Fjern Rødovre +2' }));
  expect(onRemoveTag).toHaveBeenCalledWith(TAGS[0]);
});

it('takes away one place by a double tap, and the next one by a later press', () => {
  jest.useFakeTimers();
  const left = [...TAGS];
  const field = () => <SearchInput tags={[...left]} onRemoveTag={() => left.shift()} />;
  const { rerender } = render(field());
  const press = () => {
    fireEvent.press(screen.getByRole('button', { name: /^Fjern/ }));
    rerender(field());
  };
  press();
  press();
  expect(left).toEqual(TAGS.slice(1));
  jest.advanceTimersByTime(DOUBLE_TAP_MS);
  press();
  expect(left).toEqual(TAGS.slice(2));
  jest.useRealTimers();
});

it.each([
  ['before', true],
  ['after', false],
])(
  'takes away the last place by the Backspace key, but not by the one that erases a text, told %s it',
  (_, isToldBefore) => {
    jest.useFakeTimers();
    const onRemoveTag = jest.fn();
    const field = (value: string) => <SearchInput value={value} tags={TAGS} onRemoveTag={onRemoveTag} />;
    const { rerender } = render(field('V'));
    const erase = () =>
      fireEvent(screen.getByPlaceholderText(HINT), 'keyPress', { nativeEvent: { key: 'Backspace' } });
    if (isToldBefore) erase();
    rerender(field(''));
    erase();
    expect(onRemoveTag).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1000);
    erase();
    expect(onRemoveTag.mock.calls).toEqual([[TAGS[2]]]);
    jest.useRealTimers();
  },
);

it('hands every press on when it takes no text', () => {
  const onFocusOverwrite = jest.fn();
  const { rerender } = render(<SearchInput onFocusOverwrite={onFocusOverwrite} />);
  expect(screen.queryByPlaceholderText(HINT)).toBeNull();
  fireEvent.press(screen.getByText(HINT));
  rerender(<SearchInput tags={TAGS} onFocusOverwrite={onFocusOverwrite} />);
  expect(screen.queryByText(HINT)).toBeNull();
  fireEvent.press(screen.getByText('Rødovre'));
  expect(onFocusOverwrite).toHaveBeenCalledTimes(2);
});

it.each<[SearchInputProps, string[]]>([
  [{ filterCount: 3, isSearchSaved: true }, []],
  [{ filterCount: 3, onOpenFilters: jest.fn() }, ['Filtre, 3 valgt']],
  [{ filterCount: 0, onOpenFilters: jest.fn(), onSaveSearch: jest.fn() }, ['Filtre', 'Gem søgning']],
  [{ onSaveSearch: jest.fn(), isSearchSaved: true, largeSaveSearchButton: true }, ['Søgningen er gemt']],
])('offers only what its caller answers to: %j', (props, names) => {
  render(<SearchInput {...props} />);
  expect(
    screen
      .queryAllByRole('button')
      .map((button) => button.props['aria-label'] ?? button.props.accessibilityLabel),
  ).toEqual(names);
  expect(screen.queryByText('Gem')).toBeNull();
});

it('saves nothing for whoever meant the filters, which the growing button has just pushed aside', () => {
  jest.useFakeTimers();
  const onSaveSearch = jest.fn();
  const { rerender } = render(<SearchInput onSaveSearch={onSaveSearch} />);
  rerender(<SearchInput largeSaveSearchButton onSaveSearch={onSaveSearch} />);
  const press = () => fireEvent.press(screen.getByText('Gem'));
  press();
  expect(onSaveSearch).not.toHaveBeenCalled();
  jest.advanceTimersByTime(DOUBLE_TAP_MS);
  press();
  expect(onSaveSearch).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
