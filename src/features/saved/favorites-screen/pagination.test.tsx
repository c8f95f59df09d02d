import { render, screen } from '@testing-library/react-native';
import { favoritesStore } from '@/data-access/user/favorites-store';
import { mobileFavoritesStore } from '@/services/mobile-favorites/mobile-favorites-store';
import { setProp } from '@/state/entity-store';
import { Pagination } from './pagination';

const BACK = 'Forrige side';
const ON = 'Næste side';

it.each([
  [1, 20, []],
  [1, 21, [ON]],
  [2, 41, [BACK, ON]],
  [2, 40, [BACK]],
])('leads from page %d of %d homes only to pages that have some', (page, totalHits, ways) => {
  mobileFavoritesStore.update(setProp('filters', { page, perPage: 20 }));
  favoritesStore.update(setProp('totalHits', totalHits));
  render(<Pagination />);
  expect([BACK, ON].filter((name) => screen.queryByRole('button', { name }))).toEqual(ways);
});
