import type { FlashListRef } from '@shopify/flash-list';
import { act, renderHook } from '@testing-library/react-native';
import type { BoundingBox, SearchFilters } from '@/domain/search/search-filters';
import { appService } from '@/foundation/mobile-app-state/app-service';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { setProp, setProps } from '@/state/entity-store';
import { useFlatListScrollResetter } from './use-flat-list-scroll-resetter';

jest.useFakeTimers();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

const find = (count: number, filters = mobileSearchStore.value.filters, box?: BoundingBox) =>
  act(() =>
    mobileSearchStore.update(
      setProp('listTotalHits', { on_market: count }),
      setProp('answered', { list: { filters, box } }),
    ),
  );
const look = (view: SearchFilters['view']) =>
  act(() => mobileSearchStore.update(setProp('filters', (filters) => ({ ...filters, view }))));

it('takes the list to its top when another search finds another number of homes, or the same in another order, or was chosen again', async () => {
  const scrollToOffset = jest.fn();
  const { filters } = mobileSearchStore.value;
  find(3);
  act(() => mobileSearchStore.update(setProp('mapTotalHits', { on_market: 2 })));
  const { result } = renderHook(() => useFlatListScrollResetter('on_market', []));
  result.current.current = { scrollToOffset } as unknown as FlashListRef<never>;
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

it('takes the list to where it says that it searches, once the changed filters no longer cover it', () => {
  const scrollToOffset = jest.fn();
  const { filters, loading } = mobileSearchStore.value;
  find(3, filters);
  const { result } = renderHook(() => useFlatListScrollResetter('on_market', []));
  result.current.current = { scrollToOffset } as unknown as FlashListRef<never>;
  const closeFilters = () => {
    for (const showFilters of [true, false]) act(() => mobileSearchService.updateUI({ showFilters }));
    act(() => jest.advanceTimersByTime(0));
  };
  closeFilters();
  // More homes of the same search are on their way.
  act(() => mobileSearchStore.update(setProps({ loading: { ...loading, results: true } })));
  act(() => mobileSearchStore.update(setProp('filters', { ...filters, perPage: 96 })));
  closeFilters();
  expect(scrollToOffset).not.toHaveBeenCalled();
  act(() => mobileSearchStore.update(setProp('filters', { ...filters, priceMin: 1_000_000 })));
  act(() => mobileSearchStore.update(setProps({ loading: { ...loading, results: true } })));
  closeFilters();
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
});

it('keeps the home in sight where the map beside the list shows more or less of a search once the device is turned', () => {
  const [scrollToOffset, scrollToIndex] = [jest.fn(), jest.fn()];
  const homes = ['above', 'gone by then', 'read of', 'another'];
  const { result, rerender } = renderHook(
    (shown: string[]) => useFlatListScrollResetter('on_market', shown),
    {
      initialProps: homes,
    },
  );
  result.current.current = {
    props: { data: homes, keyExtractor: String },
    scrollToOffset,
    scrollToIndex,
    computeVisibleIndices: () => ({ startIndex: 0, endIndex: 2 }),
    getAbsoluteLastScrollOffset: () => 250,
    getFirstItemOffset: () => 50,
    getLayout: (index: number) => ({ y: 300 * index }),
  } as unknown as FlashListRef<string>;
  const seeOnMap = (latitude: number, isTurned: boolean, count: number) => {
    mobileSearchService.updateMapBboxFromRegion(
      { latitude, longitude: 10, latitudeDelta: 1, longitudeDelta: 1 },
      isTurned,
    );
    const { filters, mapBbox: box } = mobileSearchStore.value;
    find(count, filters, box);
  };
  seeOnMap(55, false, 3);
  scrollToOffset.mockClear();
  seeOnMap(55.1, true, 4);
  rerender(['above', 'a new one', 'between', 'read of', 'another']);
  expect(scrollToOffset).not.toHaveBeenCalled();
  expect(scrollToIndex).toHaveBeenCalledWith({ index: 3, viewOffset: -400, animated: false });

  // Where none of those in sight is left, people read on with the next one.
  seeOnMap(55.15, true, 2);
  rerender(['a new one', 'another']);
  expect(scrollToOffset).not.toHaveBeenCalled();
  expect(scrollToIndex).toHaveBeenLastCalledWith({ index: 1, viewOffset: 0, animated: false });

  seeOnMap(55.2, true, 1);
  rerender(['elsewhere']);
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
  // More of these on their way leave people where they are. Those of before come back with the next turn.
  rerender(['elsewhere', 'there, too']);
  Object.assign(result.current.current, { getAbsoluteLastScrollOffset: () => 0 });
  scrollToIndex.mockClear();
  seeOnMap(55.25, true, 3);
  rerender(['above', 'read of', 'another']);
  expect(scrollToIndex).toHaveBeenCalledWith({ index: 1, viewOffset: -400, animated: false });
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
  seeOnMap(55.3, false, 2);
  expect(scrollToOffset).toHaveBeenCalledTimes(2);
});
