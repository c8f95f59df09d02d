/*
 * Checks the text and the disabled state that one update gives a button already shown.
 */
import { updateCountButton } from './count-button';

/**
 * Both values differ from those of the first button, so a case can tell keeping from starting
 * over.
 */
const shown = { countButtonText: 'Vis 7 boliger', countButtonDisabled: true };
const totals = { casesCount: 52_000, addressesCount: 0 };

// A search count is used only with hasFilters and when it is a number. The last case shows that
// loading comes before a single address.
it.each([
  [{ hasFilters: true, searchCount: 10_000 }, 'Vis 9.999+ boliger', false],
  [{ hasFilters: true, searchCount: 1234 }, 'Vis 1.234 boliger', false],
  [{ hasFilters: true, searchCount: 0 }, 'Vis 0 boliger', true],
  [{ hasFilters: true, searchCount: null }, 'Vis 52.000 boliger', false],
  [{ searchCount: 1234 }, 'Vis 52.000 boliger', false],
  [{ searchCount: 1234, isOffMarket: true }, 'Vis 0 boliger', true],
  [{ casesCount: undefined }, 'Vis 7 boliger', false],
  [{ removeCount: true }, 'Vis boliger', false],
  [{ removeCount: true, isSingleAddress: true }, 'Vis bolig', true],
  [{ isSingleAddress: true, isLoading: true }, 'Vis 7 boliger', true],
])('given %j the button says "%s"', (facts, countButtonText, countButtonDisabled) => {
  // The facts are spread last, so a casesCount of undefined takes the total away.
  expect(updateCountButton(shown, { ...totals, ...facts })).toEqual({ countButtonText, countButtonDisabled });
});
