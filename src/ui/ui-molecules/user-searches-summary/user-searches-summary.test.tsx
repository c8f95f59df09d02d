import { fireEvent, render, screen } from '@testing-library/react-native';
import { UserSearchesSummary } from './user-searches-summary';

const search = (searchID: string, name: string, oneDay?: number, isSaved?: boolean) => ({
  searchID,
  isSaved,
  query: {},
  metadata: { name },
  newHits: oneDay === undefined ? undefined : { oneDay },
});

it('tells the new homes of each search, and offers to save only what is not saved yet', () => {
  const onPressSearch = jest.fn();
  const onFavorite = jest.fn();
  const searches = [
    search('1', 'Ribe', 1),
    search('2', 'Aarhus', 2, true),
    search('3', 'Danmark'),
    search('4', 'Fanø', 0),
  ];
  render(
    <UserSearchesSummary
      groups={[{ key: 'latest', label: 'Seneste' }]}
      activeGroup="latest"
      searches={searches}
      onGroupChange={jest.fn()}
      onPressSearch={onPressSearch}
      onFavorite={onFavorite}
      onDelete={jest.fn()}
      onPressSeeAll={jest.fn()}
    />,
  );
  for (const name of ['Ribe, 1 ny', 'Aarhus, 2 nye', 'Danmark', 'Fanø, 0 nye']) {
    expect(screen.getByRole('link', { name })).toBeOnTheScreen();
  }
  fireEvent.press(screen.getByText('Aarhus'));
  expect(onPressSearch).toHaveBeenCalledWith(searches[1]);
  const saveButtons = screen.getAllByLabelText(/^Gem /, { includeHiddenElements: true });
  expect(saveButtons).toHaveLength(3);
  saveButtons.forEach((button) => void fireEvent.press(button));
  expect(onFavorite.mock.calls).toEqual([[searches[0]], [searches[2]], [searches[3]]]);
});
