import { isFilterOff, PLAIN_FILTERS } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import { LOCATION_FIELDS } from '@/domain/shared-utils/tagged-fields';
import { buildYearSteps, roomsStepsHighest, soldYearSteps } from './filter-steps';

type Filters = Partial<SearchFilters>;

/** A bound at the end of its slider narrows nothing and is unset. What no control of the filters sets is ignored. */
export function applyFilterUpdate(filters: Filters, update: Filters): Filters {
  const changes = Object.entries(update).flatMap(([field, value]) => {
    if (COPIED.has(field)) return [[field, value]];
    if (UNSET_WHEN_EMPTY.has(field)) return [[field, value || undefined]];
    const facts = NARROWING.get(field);
    if (!facts) return [];
    return [[field, value === LAST_STEPS[field] || isFilterOff(facts, value) ? undefined : value]];
  });
  return { ...filters, ...Object.fromEntries(changes) };
}

const COPIED = new Set<string>([...LOCATION_FIELDS, 'addressTypes', 'energyLabels', 'registrationTypes']);
const UNSET_WHEN_EMPTY = new Set(['text', 'polygon', 'page', 'perPage']);
const NARROWING = new Map<string, (typeof PLAIN_FILTERS)[number][1]>(
  PLAIN_FILTERS.filter(([, { narrows }]) => narrows),
);

/** These sliders go by the steps of their names. */
const LAST_STEPS: Record<string, number> = {
  numberOfRoomsMax: roomsStepsHighest,
  yearBuiltTo: Number(buildYearSteps.at(-1)),
  yearSoldFrom: 0,
  yearSoldTo: Number(soldYearSteps.at(-1)),
};
