import { useState } from 'react';
import { useAddressesCount, useCasesCount } from '../search/use-total-counts';
import { type CountButtonFacts, FIRST_COUNT_BUTTON, updateCountButton } from './count-button';

type Options = Omit<CountButtonFacts, 'casesCount' | 'addressesCount'> & { yearSoldFrom?: number };

/** The button that shows the results, with how many there are. */
export function useMobileCaseCount({ yearSoldFrom = 2022, ...options }: Options) {
  const { count: casesCount } = useCasesCount();
  const { count: addressesCount } = useAddressesCount(yearSoldFrom);
  const [shown, setShown] = useState(FIRST_COUNT_BUTTON);

  const button = updateCountButton(shown, { ...options, casesCount, addressesCount });
  const hasChanged =
    button.countButtonText !== shown.countButtonText ||
    button.countButtonDisabled !== shown.countButtonDisabled;
  // Kept for as long as the next count is not known.
  if (hasChanged) setShown(button);

  return { ...button, isLoading: options.isLoading };
}
