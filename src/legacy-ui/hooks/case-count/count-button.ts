import { formatNumber } from '@/domain/shared-formatters/format-number';

type CountButton = { countButtonText: string; countButtonDisabled: boolean };

export type CountButtonFacts = {
  /** Homes that the present search finds. */
  searchCount?: number | null;
  /** Homes for sale in all. */
  casesCount?: number;
  /** Sold homes in all. */
  addressesCount?: number;
  isOffMarket?: boolean;
  hasFilters?: boolean;
  isLoading?: boolean;
  isSingleAddress?: boolean;
  removeCount?: boolean;
};

export const FIRST_COUNT_BUTTON: CountButton = { countButtonText: 'Vis boliger', countButtonDisabled: false };

/** The search counts no further than 10,000. */
const MOST_COUNTED = 9999;

/** What the button that shows the results becomes. It stays as it was for as long as the count is not known. */
export function updateCountButton(button: CountButton, facts: CountButtonFacts): CountButton {
  if (facts.isLoading) return button;
  if (facts.isSingleAddress) return { ...button, countButtonText: 'Vis bolig' };
  if (facts.removeCount) return FIRST_COUNT_BUTTON;

  const count = countFor(facts);
  if (count === undefined) return { ...button, countButtonDisabled: false };
  const isCapped = count === MOST_COUNTED;
  return {
    countButtonText: `Vis ${formatNumber(count)}${isCapped ? '+' : ''} boliger`,
    countButtonDisabled: count === 0,
  };
}

function countFor({ searchCount, casesCount, addressesCount, isOffMarket, hasFilters }: CountButtonFacts) {
  if (hasFilters && typeof searchCount === 'number') {
    return searchCount === MOST_COUNTED + 1 ? MOST_COUNTED : searchCount;
  }
  return isOffMarket ? addressesCount : casesCount;
}
