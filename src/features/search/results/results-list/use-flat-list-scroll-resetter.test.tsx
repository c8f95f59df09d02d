import { act, renderHook } from '@testing-library/react-native';
import type { SearchFilters } from '@/domain/search/search-filters';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { setProp } from '@/state/entity-store';
import { useFlatListScrollResetter } from './use-flat-list-scroll-resetter';

const find = (count: number) =>
  act(() => mobileSearchStore.update(setProp('listTotalHits', { on_market: count })));
const look = (view: SearchFilters['view']) =>
  act(() => mobileSearchStore.update(setProp('filters', (filters) => ({ ...filters, view }))));

it('takes the list to its top for another number of homes, not for those on the map that took its place', () => {
  const scrollToOffset = jest.fn();
  find(3);
  act(() => mobileSearchStore.update(setProp('mapTotalHits', { on_market: 2 })));
  const { result } = renderHook(() => useFlatListScrollResetter('on_market'));
  result.current.current = { scrollToOffset };
  look('map');
  look('list');
  expect(scrollToOffset).not.toHaveBeenCalled();
  find(4);
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
});
