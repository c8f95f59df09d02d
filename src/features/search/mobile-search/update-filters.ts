import type { SearchFilters } from '@/domain/search/search-filters';
import {
  defaultBasementAreaMax,
  defaultCaseMaxHousingArea,
  defaultCaseMaxPrice,
  defaultCostMax,
  defaultFloorMax,
  defaultLevelsMax,
  defaultLotAreaMax,
  defaultMonthlyExpenseMax,
  defaultNumberOfRoomsMax,
  defaultRentalsMaxDeposit,
  defaultRentalsMaxRent,
  defaultTimeOnMarketMax,
  defaultYearBuiltFrom,
  defaultYearSoldFrom,
  defaultYearSoldTo,
  minYearSoldFrom,
} from '@/domain/shared-constants/filter-bounds';
import { DEFAULT_PER_PAGE } from '@/foundation/mobile-hooks/filter-hooks/filter-steps';
import { getDefaultSortingFromScope, getViewFromScope } from './scope-defaults';

/**
 * What the filters become when a control reports a value. A bound at the end of its slider narrows nothing and is
 * unset. The fields are taken in the order of the patch: a view that follows a scope is that scope's own.
 */
export function updateFilters(filters: SearchFilters, patch: Partial<SearchFilters>): SearchFilters {
  const updated = { ...filters, perPage: DEFAULT_PER_PAGE };
  for (const [field, value] of Object.entries(patch)) {
    Object.assign(updated, RULES.get(field)?.(value, updated));
  }
  return updated;
}

// biome-ignore lint/suspicious/noExplicitAny: each rule below knows the type of its own field
type Rule = (value: any, filters: SearchFilters) => Partial<SearchFilters>;
type Field = keyof SearchFilters;

const unsetAt =
  (end: () => number) =>
  (field: Field): Rule =>
  (value) => ({ [field]: value === end() ? undefined : value });

const unsetAtZero = unsetAt(() => 0);
// Asked each time, since the app may be open at New Year.
const unsetAtThisYear = unsetAt(() => new Date().getFullYear());
const unsetWhenEmpty = (field: Field): Rule => {
  return (value) => ({ [field]: value || undefined });
};
const trueOrUnset = (field: Field): Rule => {
  return (value) => ({ [field]: value ? true : undefined });
};
const asGiven = (field: Field): Rule => {
  return (value) => ({ [field]: value });
};

const SLIDER_ENDS = {
  yearSoldFrom: minYearSoldFrom,
  yearBuiltFrom: defaultYearBuiltFrom,
  priceMax: defaultCaseMaxPrice,
  areaMax: defaultCaseMaxHousingArea,
  numberOfRoomsMax: defaultNumberOfRoomsMax,
  lotAreaMax: defaultLotAreaMax,
  basementAreaMax: defaultBasementAreaMax,
  monthlyExpenseMax: defaultMonthlyExpenseMax,
  rentMax: defaultRentalsMaxRent,
  depositMax: defaultRentalsMaxDeposit,
  costMax: defaultCostMax,
  timeOnMarketMax: defaultTimeOnMarketMax,
  floorMax: defaultFloorMax,
  levelsMax: defaultLevelsMax,
} satisfies { [field in Field]?: number };

/** Places are not among them: these have commands of their own. */
const RULES: ReadonlyMap<string, Rule> = new Map<string, Rule>([
  ['scope', changeScope],
  ['view', changeView],
  ['addressTypes', (addressTypes) => ({ addressTypes: addressTypes ?? [] })],
  ...toRules(unsetAtZero, [
    'rentMin',
    'priceMin',
    'areaMin',
    'numberOfRoomsMin',
    'lotAreaMin',
    'costMin',
    'timeOnMarketMin',
    'floorMin',
    'basementAreaMin',
    'monthlyExpenseMin',
    'levelsMin',
    'depositMin',
    'perPage',
    'page',
  ]),
  ...toRules(unsetAtThisYear, ['yearSoldTo', 'yearBuiltTo']),
  ...Object.entries(SLIDER_ENDS).map(([field, end]): [string, Rule] => [
    field,
    unsetAt(() => end)(field as Field),
  ]),
  ...toRules(unsetWhenEmpty, ['text', 'polygon', 'radius']),
  ...toRules(trueOrUnset, [
    'balcony',
    'terrace',
    'elevator',
    'filterBasement',
    'filterPriceDecrease',
    'filterOpenHouse',
    'preSale',
  ]),
  ...toRules(asGiven, ['energyLabels', 'registrationTypes', 'sortBy', 'sortAscending', 'travelTime']),
]);

function toRules(rule: (field: Field) => Rule, fields: readonly Field[]) {
  return fields.map((field): [string, Rule] => [field, rule(field)]);
}

function changeScope(scope: SearchFilters['scope'], { view }: SearchFilters): Partial<SearchFilters> {
  return { scope, view: getViewFromScope(scope, view), ...getDefaultSortingFromScope(scope) };
}

/** The map of sold homes would be full without its years; other views don't need them. */
function changeView(view: SearchFilters['view'], filters: SearchFilters): Partial<SearchFilters> {
  const { scope, yearSoldFrom, yearSoldTo } = filters;
  if (scope !== 'sold') return { view, yearSoldFrom: undefined, yearSoldTo: undefined };
  if (view === 'map') {
    return {
      view,
      yearSoldFrom: yearSoldFrom || defaultYearSoldFrom,
      yearSoldTo: yearSoldTo || defaultYearSoldTo,
    };
  }
  return {
    view,
    yearSoldFrom: yearSoldFrom === defaultYearSoldFrom ? undefined : yearSoldFrom,
    yearSoldTo: yearSoldTo === defaultYearSoldTo ? undefined : yearSoldTo,
  };
}
