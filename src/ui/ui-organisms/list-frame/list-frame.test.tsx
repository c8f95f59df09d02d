import type { ListRenderItemInfo } from '@shopify/flash-list';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ListFrame } from './list-frame';

require('@shopify/flash-list/jestSetup');

type Home = { road?: { name: string } };

const homes: Home[] = [{ road: { name: 'Parkvej' } }, {}, { road: { name: 'Havnegade' } }];
const frame = { failedTitle: '', onTryAgain: () => {}, empty: <Text>Ingen</Text> };

it('leaves out the rows that can’t be drawn, and draws the place anew for another one', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const renderItem = ({ item }: ListRenderItemInfo<Home>) => (
    <Text>{(item.road as { name: string }).name}</Text>
  );
  const list = (rows: Home[]) => <ListFrame {...frame} state="shown" rows={rows} renderItem={renderItem} />;
  const { rerender } = render(list(homes));
  expect(screen.getByText('Parkvej')).toBeOnTheScreen();
  expect(screen.getByText('Havnegade')).toBeOnTheScreen();
  expect(log).toHaveBeenCalledTimes(1);

  rerender(list([{ road: { name: 'Strandvej' } }, { road: { name: 'Kirkevej' } }]));
  expect(screen.getByText('Kirkevej')).toBeOnTheScreen();
});
