import { fireEvent, render, screen } from '@testing-library/react-native';
import { Tabs } from './tabs';

const SCOPES = [
  { key: 'on_market', label: 'Til salg' },
  { key: 'rent', label: 'Til leje' },
];

it('tells which tab is chosen, also before it has measured where the tabs stand', () => {
  const onSelect = jest.fn();
  render(<Tabs options={SCOPES} selected="on_market" onSelect={onSelect} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Til salg');
  fireEvent.press(screen.getByRole('tab', { name: 'Til leje' }));
  expect(onSelect).toHaveBeenCalledWith('rent');
});
