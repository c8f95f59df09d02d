import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { favoritesStore } from '@/data-access/user/favorites-store';
import { sampleAddresses } from '@/domain/samples/addresses';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { mobileFavoritesStore } from '@/services/mobile-favorites/mobile-favorites-store';
import { setProp } from '@/state/entity-store';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { Favorites } from './favorites';

jest.spyOn(console, 'log').mockImplementation(() => {});

const home = sampleAddresses.onMarket;

beforeEach(() => {
  render(
    <SheetHost>
      <Favorites />
    </SheetHost>,
  );
});

it('asks before a home is removed, and leaves it saved when the question is closed', () => {
  const confirmDelete = jest.spyOn(mobileFavoritesService, 'confirmDelete');
  act(() => favoritesStore.update(setProp('addressIDs', [home.addressID])));
  act(() => mobileFavoritesService.toggleAddress(home));
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  expect(screen.queryByText('Fjern boligen')).toBeNull();
  expect(mobileFavoritesQuery.getValue().toggled).toBeNull();
  expect(confirmDelete).not.toHaveBeenCalled();

  act(() => mobileFavoritesService.toggleAddress(home));
  fireEvent.press(screen.getByRole('button', { name: 'Fjern bolig' }));
  expect(screen.queryByText('Fjern boligen')).toBeNull();
  expect(confirmDelete).toHaveBeenCalledTimes(1);
});

it('leads from a home that was just saved to all saved homes', () => {
  const navigate = jest.spyOn(appService, 'navigate');
  act(() => mobileFavoritesStore.update(setProp('ui', (ui) => ({ ...ui, showSaveModal: true }))));
  fireEvent.press(screen.getByText('Gemte boliger'));
  expect(navigate).toHaveBeenCalledWith('favorites', { tab: 'addresses' });
  expect(screen.queryByText('Boligen er gemt')).toBeNull();
});
