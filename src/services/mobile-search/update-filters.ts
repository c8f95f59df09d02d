import { isFilterOff, PLAIN_FILTERS } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import {
  defaultYearSoldFrom,
  defaultYearSoldTo,
  minYearSoldFrom,
} from '@/domain/shared-constants/filter-bounds';
import { DEFAULT_PER_PAGE } from './mobile-search-state';
import { getDefaultSortingFromScope, getViewFromScope } from './scope-defaults';

/**
 * What the filters become when a control reports a value. A bound at the end of its slider narrows nothing and is
 * unset. The fields are taken in the order of the patch: a view that follows a scope is that scope's own.
 */
export function updateFilters(filters: SearchFilters, patch: Partial<SearchFilters>): SearchFilters {
  // A look at the map and back finds the list as long as it was.
  const isOnlyView = Object.keys(patch).every((field) => field === 'view');
  const updated = { ...filters, perPage: isOnlyView ? filters.perPage : DEFAULT_PER_PAGE };
  for (const [field, value] of Object.entries(patch)) {
    Object.assign(updated, RULES.get(field)?.(value, updated));
  }
  const { scope, view, yearSoldFrom, yearSoldTo } = updated;
  // Without any years the next look at the map would bring its own again.
  const areAllYearsChosen = 'yearSoldFrom' in patch && !yearSoldFrom && !yearSoldTo;
  return scope === 'sold' && view === 'map' && areAllYearsChosen
    ? { ...updated, yearSoldFrom: minYearSoldFrom }
    : updated;
}

// biome-ignore lint/suspicious/noExplicitAny: each rule below knows the type of its own field
type Rule = (value: any, filters: SearchFilters) => Partial<SearchFilters>;

/** Places are not among them: these have commands of their own. */
const RULES: ReadonlyMap<string, Rule> = new Map<string, Rule>([
  ['scope', changeScope],
  ['view', changeView],
  ['addressTypes', (addressTypes) => ({ addressTypes: addressTypes ?? [] })],
  ...PLAIN_FILTERS.filter(([, { offAt }]) => offAt !== undefined).map(([field, facts]): [string, Rule] => [
    field,
    (value) => ({ [field]: isFilterOff(facts, value) ? undefined : value }),
  ]),
  ...['perPage', 'page', 'text', 'polygon', 'radius'].map((field): [string, Rule] => [
    field,
    (value) => ({ [field]: value || undefined }),
  ]),
  ...['energyLabels', 'registrationTypes', 'sortBy', 'sortAscending', 'travelTime'].map(
    (field): [string, Rule] => [field, (value) => ({ [field]: value })],
  ),
]);

function changeScope(scope: SearchFilters['scope'], { view }: SearchFilters): Partial<SearchFilters> {
  return { scope, view: getViewFromScope(scope, view), ...getDefaultSortingFromScope(scope) };
}

/** The map of sold homes would be full without any. Chosen years that reach up to this one have no end. */
const YEARS_OF_MAP = { yearSoldFrom: defaultYearSoldFrom, yearSoldTo: defaultYearSoldTo };
const ALL_YEARS = { yearSoldFrom: undefined, yearSoldTo: undefined };

/** The map brings its years where none are chosen, and takes them away with it. */
function changeView(chosen: SearchFilters['view'], filters: SearchFilters): Partial<SearchFilters> {
  const { scope, yearSoldFrom, yearSoldTo } = filters;
  // A list beside the map follows it. Asked for alone, it would leave the map behind.
  const view = getViewFromScope(scope, chosen);
  if (scope !== 'sold') return { view, ...ALL_YEARS };
  if (view === 'map') return { view, ...(!yearSoldFrom && !yearSoldTo && YEARS_OF_MAP) };
  const areOfMap = yearSoldFrom === defaultYearSoldFrom && yearSoldTo === defaultYearSoldTo;
  return { view, ...(areOfMap && ALL_YEARS) };
}
