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
  defaultTimeOnMarketMax,
} from '@/domain/shared-constants/filter-bounds';
import { buildYearSteps, roomsStepsHighest, soldYearSteps } from './filter-steps';

type Filters = Partial<SearchFilters>;
type Field = keyof SearchFilters;

/** A bound at the end of its slider narrows nothing and is unset. What no control of the filters sets is ignored. */
export function applyFilterUpdate(filters: Filters, update: Filters): Filters {
  const changes = Object.entries(update).flatMap(([field, value]) => {
    if (COPIED.has(field)) return [[field, value]];
    if (SWITCHES.has(field)) return [[field, value ? true : undefined]];
    if (UNSET_WHEN_EMPTY.has(field)) return [[field, value || undefined]];
    const ends = SLIDER_ENDS.get(field);
    return ends ? [[field, ends.includes(Number(value)) ? undefined : value]] : [];
  });
  return { ...filters, ...Object.fromEntries(changes) };
}

const COPIED = fields(
  'addressTypes',
  'energyLabels',
  'registrationTypes',
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'places',
  'roads',
  'customAreas',
);
const SWITCHES = fields('filterBasement', 'filterPriceDecrease', 'filterOpenHouse', 'preSale');
const UNSET_WHEN_EMPTY = fields('text', 'polygon');

const SLIDER_ENDS = new Map<string, readonly number[]>(
  Object.entries({
    priceMin: [0],
    areaMin: [0],
    numberOfRoomsMin: [0],
    lotAreaMin: [0],
    costMin: [0],
    timeOnMarketMin: [0],
    floorMin: [0],
    basementAreaMin: [0],
    monthlyExpenseMin: [0],
    levelsMin: [0],
    yearSoldFrom: [0],
    perPage: [0],
    page: [0],
    yearSoldTo: [Number(soldYearSteps.at(-1))],
    yearBuiltFrom: [Number(buildYearSteps[0])],
    yearBuiltTo: [Number(buildYearSteps.at(-1))],
    priceMax: [defaultCaseMaxPrice],
    areaMax: [defaultCaseMaxHousingArea],
    numberOfRoomsMax: [defaultNumberOfRoomsMax, roomsStepsHighest],
    lotAreaMax: [defaultLotAreaMax],
    basementAreaMax: [defaultBasementAreaMax],
    monthlyExpenseMax: [defaultMonthlyExpenseMax],
    costMax: [defaultCostMax],
    timeOnMarketMax: [defaultTimeOnMarketMax],
    floorMax: [defaultFloorMax],
    levelsMax: [defaultLevelsMax],
  } satisfies { [field in Field]?: readonly number[] }),
);

function fields(...names: Field[]): ReadonlySet<string> {
  return new Set(names);
}
