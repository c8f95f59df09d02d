import { fireEvent, render, screen } from '@testing-library/react-native';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { SortingModal } from './sorting-modal';

it('changes either the direction or the field, and keeps the other', () => {
  const onSelectSort = jest.fn();
  render(
    <SheetHost>
      <SortingModal isVisible active={{ type: 'price' }} onClose={jest.fn()} onSelectSort={onSelectSort} />
    </SheetHost>,
  );
  expect(screen.getAllByRole('radio')).toHaveLength(9);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Pris');
  fireEvent.press(screen.getByText('Høj til lav'));
  fireEvent.press(screen.getByText('Boligareal'));
  expect(onSelectSort.mock.calls).toEqual([[{ type: 'price', ascending: true }], [{ type: 'livingArea' }]]);
});
