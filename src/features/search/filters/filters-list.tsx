import { Fragment, useDeferredValue, useState } from 'react';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { Divider } from '@/ui/ui-atoms/divider/divider';
import { FilterOption } from '@/ui/ui-molecules/filter-option/filter-option';
import { SPACING } from '@/ui-assets/spacing';
import { AddressTypes } from './address-types';
import { EnergyLabels } from './energy-labels';
import { Features } from './features';
import type { FilterRow } from './filter-rows';
import { offeredRows } from './offered-rows';
import { RangeFilter } from './range-filter';

/** As many as fit on the screen at first. */
const FIRST_ROWS = 2;

/** The filters of the present kind of search. Each shows and changes its own part of it. */
export function FiltersList() {
  // A row stays in its place while people change it.
  const [rows] = useState(() => offeredRows(mobileSearchStore.value.filters));
  // The sheet opens without waiting for those further down.
  const hasAllRows = useDeferredValue(true, false);
  return rows.slice(0, hasAllRows ? undefined : FIRST_ROWS).map((row, index) => (
    <Fragment key={row.title}>
      {index > 0 && <Divider gap={SPACING.lg} />}
      <FilterOption label={row.title} icon={row.icon}>
        <FilterInput row={row} />
      </FilterOption>
    </Fragment>
  ));
}

function FilterInput({ row }: { row: FilterRow }) {
  if (row.kind === 'address-types') return <AddressTypes />;
  if (row.kind === 'energy-labels') return <EnergyLabels />;
  if (row.kind === 'features') return <Features flags={row.flags} />;
  return <RangeFilter row={row} />;
}
