import { useEffect, useState } from 'react';
import { useAddressesCount, useCasesCount } from '../../mobile-data-hooks/search/use-total-counts';
import { type CountButtonFacts, FIRST_COUNT_BUTTON, updateCountButton } from './count-button';

type Options = Omit<CountButtonFacts, 'casesCount' | 'addressesCount'> & { yearSoldFrom?: number };

/** The button that shows the results, with how many there are. */
export function useMobileCaseCount({ yearSoldFrom = 2022, ...options }: Options) {
  const { searchCount, isOffMarket, hasFilters, isLoading, isSingleAddress, removeCount } = options;
  const { count: casesCount } = useCasesCount();
  const { count: addressesCount } = useAddressesCount(yearSoldFrom);
  const [button, setButton] = useState(FIRST_COUNT_BUTTON);

  useEffect(() => {
    const facts = {
      searchCount,
      casesCount,
      addressesCount,
      isOffMarket,
      hasFilters,
      isLoading,
      isSingleAddress,
      removeCount,
    };
    setButton((shown) => updateCountButton(shown, facts));
  }, [
    searchCount,
    casesCount,
    addressesCount,
    isOffMarket,
    hasFilters,
    isLoading,
    isSingleAddress,
    removeCount,
  ]);

  return { ...button, isLoading };
}
