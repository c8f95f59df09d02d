import { act, renderHook } from '@testing-library/react-native';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { useFilterCount } from './use-filter-count';

jest.useFakeTimers();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it('counts no filters that homes that come soon don’t have', () => {
  mobileSearchService.setFilters({
    addressTypes: ['villa'],
    priceMin: 1,
    priceMax: 2,
    lotAreaMin: 1200,
    filterOpenHouse: true,
  });
  const { result } = renderHook(useFilterCount);
  expect(result.current).toBe(4);
  act(() => mobileSearchService.showComingSoon());
  expect(result.current).toBe(3);
  act(() => mobileSearchService.returnToOnMarket());
  expect(result.current).toBe(4);
});
