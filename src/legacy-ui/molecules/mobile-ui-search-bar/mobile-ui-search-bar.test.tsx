import { fireEvent, render, screen } from '@testing-library/react-native';
import { MobileUiSearchBar, type MobileUiSearchBarProps } from './mobile-ui-search-bar';

const vejle = { title: 'Vejle (kommune)', name: 'Vejle', group: 'municipalities' };
const areas = { ...vejle, title: 'Vejle og omegn', expanded: [{ name: 'Vejle' }, { name: 'Grejs' }] };
const NO_RESULTS = 'Vi fandt desværre ikke resultater, der matcher din søgning';

function showBar(props: MobileUiSearchBarProps) {
  const calls: string[] = [];
  const bar = (changed?: MobileUiSearchBarProps) => (
    <MobileUiSearchBar
      placeholder="Søg"
      onSelectSuggestion={(suggestion) => calls.push(`select ${suggestion?.title}`)}
      onRemoveSearch={() => calls.push('remove')}
      {...props}
      {...changed}
    />
  );
  const { rerender } = render(bar());
  return { calls, field: screen.getByLabelText('Søg'), change: (changed: object) => rerender(bar(changed)) };
}

it.each([
  [vejle, 'Vejle'],
  [areas, ''],
])('puts a chosen place into the field unless others stand for it', (suggestion, text) => {
  const { calls, field } = showBar({ suggestions: [suggestion] });
  fireEvent.changeText(field, 'vej(');
  fireEvent.press(screen.getByText(suggestion.title));
  expect(field).toHaveProp('value', text);
  expect(calls).toEqual([`select ${suggestion.title}`]);
  expect(screen.queryByText(suggestion.title)).toBeNull();
});

it('says that nothing was found once enough is typed and the answer is there', () => {
  const { field, change } = showBar({ suggestions: [] });
  fireEvent.changeText(field, 'xy');
  expect(screen.queryByText(NO_RESULTS)).toBeNull();
  fireEvent.changeText(field, 'xyz');
  expect(screen.getByText(NO_RESULTS)).toBeOnTheScreen();
  change({ isLoading: true });
  expect(screen.queryByText(NO_RESULTS)).toBeNull();
});

it('forgets the search when it is cleared, and when another market is searched', () => {
  const { calls, field, change } = showBar({ searchType: 'on-market' });
  calls.length = 0;
  fireEvent.changeText(field, 'vejle');
  fireEvent.press(screen.getByLabelText('Ryd søgning'));
  expect(calls).toEqual(['select undefined', 'remove']);
  fireEvent.changeText(field, 'vejle');
  change({ searchType: 'on-market' });
  expect(field).toHaveProp('value', 'vejle');
  change({ searchType: 'off-market' });
  expect(field).toHaveProp('value', '');
});
