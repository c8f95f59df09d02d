import { act, renderHook } from '@testing-library/react-native';
import { Subject, throwError } from 'rxjs';
import type { SearchAddressesResult } from '@/data-access/search/search-results';
import { searchService } from '@/data-access/search/search-service';
import { createAddress } from '@/domain/domain-addresses/create-address';
import { sampleAddresses } from '@/domain/samples/addresses';
import { useSearchSoldAddressesResults } from './use-search-sold-addresses-results';
import { useAddressesCount } from './use-total-counts';

const address = createAddress(sampleAddresses.offMarket);

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
});

it('shows the sold homes of the latest search, once for equal filters, also after a failure', () => {
  const answers = [1, 2].map(() => new Subject<SearchAddressesResult>());
  const search = jest
    .spyOn(searchService, 'searchSoldAddresses')
    .mockReturnValueOnce(throwError(() => new Error('offline')))
    .mockReturnValueOnce(answers[0] as Subject<SearchAddressesResult>)
    .mockReturnValueOnce(answers[1] as Subject<SearchAddressesResult>);
  const { result } = renderHook(() => useSearchSoldAddressesResults([address], 12));
  expect(result.current).toMatchObject({ searchResults: [address], totalHits: 12, isLoading: false });

  act(() => result.current.onSearch({ roads: ['Åvej'] }));
  expect(result.current).toMatchObject({ searchResults: [], totalHits: 0, isLoading: false });

  for (const road of ['Byvej', 'Skolevej', 'Skolevej']) act(() => result.current.onSearch({ roads: [road] }));
  expect(search).toHaveBeenCalledTimes(3);
  act(() => answers[0]?.next({ addresses: [], totalHits: 99 }));
  expect(result.current.isLoading).toBe(true);
  act(() => answers[1]?.next({ addresses: [address] }));
  expect(result.current).toMatchObject({ searchResults: [address], totalHits: 0, isLoading: false });
});

it('counts anew for another year, and has no count when that fails', () => {
  const answer = new Subject<SearchAddressesResult>();
  jest
    .spyOn(searchService, 'searchAddresses')
    .mockReturnValueOnce(answer)
    .mockReturnValueOnce(throwError(() => new Error('offline')));
  const { result, rerender } = renderHook(useAddressesCount, { initialProps: 2022 });
  act(() => answer.next({ addresses: [], totalHits: 7 }));
  expect(result.current.count).toBe(7);
  rerender(2020);
  expect(result.current.count).toBeUndefined();
});
