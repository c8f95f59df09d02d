import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { of } from 'rxjs';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { PriceFilter } from './price-filter';

jest.useFakeTimers();
jest.spyOn(mobileSearchService, 'searchListCases').mockReturnValue(of(true));
jest.spyOn(mobileSearchService, 'searchListAddresses').mockReturnValue(of(true));

it('takes no price over to another kind of search that was typed just before', () => {
  render(<PriceFilter />);
  // The thumb of the slider has the same name, and stands before it.
  const field = () => screen.getAllByLabelText('Pris fra')[1] as ReactTestInstance;
  fireEvent.changeText(field(), '1500000');
  act(() => mobileSearchService.resetFilters('sold'));
  expect(field()).toHaveDisplayValue('0');
  act(() => jest.runOnlyPendingTimers());
  expect(mobileSearchStore.value.filters.priceMin).toBeUndefined();
});
