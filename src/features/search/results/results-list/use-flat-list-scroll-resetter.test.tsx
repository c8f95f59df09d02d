import { act, renderHook } from '@testing-library/react-native';
import type { SearchFilters } from '@/domain/search/search-filters';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { setProp } from '@/state/entity-store';
import { useFlatListScrollResetter } from './use-flat-list-scroll-resetter';

jest.useFakeTimers();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

const find = (count: number, filters = mobileSearchStore.value.filters) =>
  act(() =>
    mobileSearchStore.update(
      setProp('listTotalHits', { on_market: count }),
      setProp('answered', { list: { filters } }),
    ),
  );
const look = (view: SearchFilters['view']) =>
  act(() => mobileSearchStore.update(setProp('filters', (filters) => ({ ...filters, view }))));

it('takes the list to its top when another search finds another number of homes, or the same in another order, or was chosen again', async () => {
  const scrollToOffset = jest.fn();
  const { filters } = mobileSearchStore.value;
  find(3);
  act(() => mobileSearchStore.update(setProp('mapTotalHits', { on_market: 2 })));
  const { result } = renderHook(() => useFlatListScrollResetter('on_market'));
  result.current.current = { scrollToOffset };
  look('map');
  look('list');
  // A home has been sold since.
  find(2, { ...filters, perPage: 48 });
  expect(scrollToOffset).not.toHaveBeenCalled();
  find(4, { ...filters, priceMin: 1_000_000 });
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
  find(4, { ...filters, priceMin: 1_000_000, sortBy: 'price' });
  expect(scrollToOffset).toHaveBeenCalledTimes(2);

  act(() => mobileSearchService.setFilters(filters));
  expect(scrollToOffset).toHaveBeenCalledTimes(2);
  act(() => appService.setCurrentScreen('SearchResults'));
  await act(async () => jest.runOnlyPendingTimers());
  expect(scrollToOffset).toHaveBeenCalledTimes(3);
});
