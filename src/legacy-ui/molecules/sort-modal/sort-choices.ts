/*
 * Holds the sort choices for each kind of list and the rule for what a press on one of them does.
 * `SortModal` draws the choices in the order given here, and keeps what `chooseSort` returns.
 */
import { SearchCasesSortBy } from '@/domain/shared-constants/sort-by';
import { SOLD_ADDRESSES_SORT_OPTIONS, type SortOption } from '@/foundation/mobile-utils/sort-options';
import type { SortSelection } from '@/ui/ui-organisms/sorting-modal/sorting-modal';

/** What each kind of list can be sorted by. */
export const SORT_CHOICES = {
  cases: [
    { type: SearchCasesSortBy.Price, label: 'Pris' },
    { type: SearchCasesSortBy.TimeOnMarket, label: 'Dage til salg' },
    { type: SearchCasesSortBy.PerAreaPrice, label: 'm²-pris' },
    { type: SearchCasesSortBy.LivingArea, label: 'Boligareal' },
    { type: SearchCasesSortBy.PriceChange, label: 'Prisændringer' },
    { type: SearchCasesSortBy.Address, label: 'Adresse' },
    { type: SearchCasesSortBy.MonthlyExpense, label: 'Månedlig ydelse' },
    { type: SearchCasesSortBy.NumRooms, label: 'Værelser' },
  ],
  soldAddresses: SOLD_ADDRESSES_SORT_OPTIONS,
} satisfies Record<string, readonly SortOption[]>;

/** A second press on the same choice turns the order round. */
export function chooseSort(chosen: SortSelection, pressed: string): SortSelection {
  // From price ascending, a press on price gives descending, and one more gives ascending again. A
  // press on another type starts ascending, whatever the order was before.
  return { type: pressed, ascending: pressed !== chosen.type || !chosen.ascending };
}
