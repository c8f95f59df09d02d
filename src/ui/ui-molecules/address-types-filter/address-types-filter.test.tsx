import { fireEvent, render, screen } from '@testing-library/react-native';
import type { AddressType } from '@/api-client/enums';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { allDefaultAddressTypes } from '@/domain/shared-constants/address-types/address-type-lists';
import { AddressTypesFilter } from './address-types-filter';
import { useAddressTypeSelection } from './use-address-type-selection';

const ALL = allDefaultAddressTypes.filter((type) => type !== 'hobby farm');
const ALL_SOLD: AddressType[] = [
  'villa',
  'condo',
  'terraced house',
  'holiday house',
  'farm',
  'villa apartment',
];

it.each<[MobileSearchScope, readonly AddressType[], string[], string, readonly AddressType[]]>([
  ['rent', ['condo', 'villa'], ['Villa', 'Lejlighed'], 'Villa', ['condo']],
  ['on_market', ['villa'], ['Villa'], 'Villa', []],
  ['on_market', ['hobby farm'], [], 'Husbåd', ['houseboat']],
  // All is the same as none, so a press begins anew.
  ['sold', ALL_SOLD, [], 'Rækkehus', ['terraced house']],
  ['preview', ALL, [], 'Villa', ['villa']],
])('of %s, %j marks %j, and a press on %s leaves %j', (scope, chosen, marked, pressed, expected) => {
  const onChange = jest.fn();
  render(<Filter scope={scope} chosen={chosen} onChange={onChange} />);
  expect(screen.queryAllByRole('checkbox', { checked: true })).toHaveLength(marked.length);
  for (const name of marked) expect(screen.getByRole('checkbox', { name, checked: true })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('checkbox', { name: pressed }));
  expect(onChange).toHaveBeenCalledWith({ addressTypes: expected });
});

type FilterProps = {
  scope: MobileSearchScope;
  chosen: readonly AddressType[];
  onChange: (patch: { addressTypes: AddressType[] }) => void;
};

function Filter({ scope, chosen, onChange }: FilterProps) {
  const selection = useAddressTypeSelection(chosen, onChange, scope);
  return (
    <AddressTypesFilter
      options={selection.scopedAddressTypeOptions}
      selected={selection.addressTypesSelection}
      onSelect={selection.handleAddressTypeSelection}
    />
  );
}
