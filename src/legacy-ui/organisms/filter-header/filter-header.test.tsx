/*
 * Presses the header's chips and its button for removing everything, and checks which callbacks
 * answer.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AddressType } from '@/api-client/enums';
import { baseAddressTypesList } from '@/legacy-ui/hooks/filter-hooks/base-address-types';
import { FilterHeader, type FilterHeaderProps } from './filter-header';

/**
 * All callbacks write to one list, so a test can check their order across callbacks too. Later
 * props override these defaults.
 */
function showHeader(props: Partial<FilterHeaderProps>) {
  const calls: string[] = [];
  render(
    <FilterHeader
      title="Boliger"
      onRemoveAllFilters={() => calls.push('all')}
      onRemoveFilter={(filter) => calls.push(filter)}
      onRemoveSearch={() => calls.push('search')}
      onRemoveAddress={(addressType) => calls.push(addressType)}
      {...props}
    />,
  );
  return calls;
}

it('takes out one kind of home, one filter, or the place and all else', () => {
  // `areaMax` of 0 and `perPage` must give no chips, which leaves four: the place, two kinds of
  // home and the smallest area.
  const calls = showHeader({
    searchName: 'Vejle',
    filters: { addressTypes: [AddressType.Villa, AddressType.Farm], areaMin: 80, areaMax: 0, perPage: 24 },
  });
  fireEvent.press(screen.getByText('Landejendom'));
  fireEvent.press(screen.getByText('Min. 80 m2 boligareal'));
  fireEvent.press(screen.getByText('Fjern alle'));
  // The last press accounts for two entries: the place goes first, then the filters. The chips
  // remain afterwards, because the props never change here.
  expect(calls).toEqual([AddressType.Farm, 'areaMin', 'search', 'all']);
  expect(screen.getAllByLabelText(/, fjern$/)).toHaveLength(4);
});

it('has nothing to take out of a search for everything', () => {
  showHeader({ filters: { addressTypes: [...baseAddressTypesList] } });
  expect(screen.queryByText('Fjern alle')).toBeNull();
});
