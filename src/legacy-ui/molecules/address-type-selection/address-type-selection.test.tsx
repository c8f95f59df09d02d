import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AddressType } from '@/api-client/enums';
import { baseAddressTypesList } from '@/legacy-ui/hooks/filter-hooks/base-address-types';
import { AddressTypeSelection } from './address-type-selection';

const told: (readonly AddressType[])[] = [];

function Search({ types = baseAddressTypesList, isSold = false }) {
  const [activeTypes, setActiveTypes] = useState(types);
  return (
    <AddressTypeSelection
      activeTypes={activeTypes}
      isOffMarketSelection={isSold}
      onTypesUpdate={(updated) => {
        told.push(updated);
        setActiveTypes(updated);
      }}
    />
  );
}

const marked = () => screen.queryAllByRole('checkbox', { checked: true });

beforeEach(() => {
  told.length = 0;
});

it('begins with the pressed kind when all were chosen, and returns to all without any', () => {
  render(<Search />);
  expect(marked()).toHaveLength(0);
  fireEvent.press(screen.getByText('Villa'));
  expect(told.at(-1)).toEqual([AddressType.Villa]);
  expect(marked()).toHaveLength(1);
  fireEvent.press(screen.getByText('Villa'));
  expect(told.at(-1)).toEqual(baseAddressTypesList);
  expect(marked()).toHaveLength(0);
});

it('marks nothing any more once the last kind is added', () => {
  render(<Search types={baseAddressTypesList.slice(1)} />);
  expect(marked()).toHaveLength(9);
  fireEvent.press(screen.getByText('Villa'));
  expect(marked()).toHaveLength(0);
});

it('offers the six kinds of sold homes', () => {
  render(<Search isSold />);
  expect(screen.getAllByRole('checkbox')).toHaveLength(6);
  expect(marked()).toHaveLength(0);
});
