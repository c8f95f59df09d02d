import type { SearchBound } from '@/domain/search/filter-table';
import type { SearchFilters } from '@/domain/search/search-filters';
import {
  buildYearSteps,
  floorSteps,
  levelSteps,
  roomsSteps,
  roomsStepsHighest,
  soldYearSteps,
} from '@/legacy-ui/hooks/filter-hooks/filter-steps';
import { locale } from '../../da';
import type { SelectionBoxProps } from '../selection-box/selection-box';

type Filters = Partial<SearchFilters>;
type Update = (patch: Filters) => void;

/** What a search can be narrowed by. Each section tells only what it changes. */
export function filterSections(filters: Filters, update: Update): SelectionBoxProps[] {
  return filters.scope === 'on_market' ? forSale(filters, update) : sold(filters, update);
}

const { options } = locale.filters;

function forSale(filters: Filters, update: Update): SelectionBoxProps[] {
  const { floorMin, floorMax, levelsMin, levelsMax, energyLabels } = filters;
  return [
    { title: options.howMuch, ...numbers('kr.', 'priceMin', 'priceMax', filters, update) },
    {
      title: options.type,
      type: 'type',
      addressTypeProps: { addressTypes: filters.addressTypes ?? [] },
      onValueChange: (addressTypes) => update({ addressTypes: [...addressTypes] }),
    },
    { title: options.placeArea, ...numbers('squared', 'areaMin', 'areaMax', filters, update) },
    {
      title: options.rooms,
      type: 'slider',
      sliderProps: {
        steps: roomsSteps,
        values: [filters.numberOfRoomsMin || 0, filters.numberOfRoomsMax || roomsStepsHighest],
      },
      onValueChange: ([low, high]) => update({ numberOfRoomsMin: low, numberOfRoomsMax: high }),
    },
    {
      title: options.energy,
      type: 'slider-energy',
      energySliderProps: { values: [energyLabels?.[0] ?? 'A', energyLabels?.at(-1) ?? 'G'] },
      onValueChange: (labels) => update({ energyLabels: labels }),
    },
    {
      title: options.area,
      dropDown: true,
      ...numbers('squared', 'lotAreaMin', 'lotAreaMax', filters, update),
    },
    {
      title: options.buildyear,
      type: 'slider',
      dropDown: true,
      sliderProps: {
        steps: buildYearSteps,
        values: [decadeStep(filters.yearBuiltFrom ?? 0), decadeStep(filters.yearBuiltTo ?? LAST_DECADE)],
        addPlusOnEnd: true,
      },
      onValueChange: ([low, high]) =>
        update({ yearBuiltFrom: Number(buildYearSteps[low]), yearBuiltTo: Number(buildYearSteps[high]) }),
    },
    {
      title: options.time,
      dropDown: true,
      ...numbers('dage', 'timeOnMarketMin', 'timeOnMarketMax', filters, update),
    },
    {
      title: options.elevation,
      type: 'slider',
      dropDown: true,
      sliderProps: {
        steps: floorSteps,
        // The basement is floor -1.
        values: [(floorMin ?? -1) + 1, (floorMax ?? floorSteps.length - 2) + 1],
      },
      onValueChange: ([low, high]) => update({ floorMin: low - 1, floorMax: high - 1 }),
    },
    {
      title: options.plan,
      type: 'slider',
      dropDown: true,
      sliderProps: {
        steps: levelSteps,
        values: [(levelsMin ?? 1) - 1, (levelsMax ?? levelSteps.length) - 1],
      },
      onValueChange: ([low, high]) => update({ levelsMin: low + 1, levelsMax: high + 1 }),
    },
    {
      title: options.basementArea,
      dropDown: true,
      ...numbers('squared', 'basementAreaMin', 'basementAreaMax', filters, update),
    },
  ];
}

function sold(filters: Filters, update: Update): SelectionBoxProps[] {
  return [
    { title: 'Salgspris', ...numbers('kr.', 'priceMin', 'priceMax', filters, update) },
    {
      title: 'Boligtype',
      type: 'type',
      addressTypeProps: { addressTypes: filters.addressTypes ?? [], isOffMarket: true },
      onValueChange: (addressTypes) => update({ addressTypes: [...addressTypes] }),
    },
    {
      title: 'Handelsår',
      type: 'selection-list',
      dropDown: true,
      selectionListProps: {
        steps: soldYearSteps,
        values: [
          filters.yearSoldFrom ?? Number(soldYearSteps[0]),
          filters.yearSoldTo ?? Number(soldYearSteps.at(-1)),
        ],
        addPlusOnEnd: true,
      },
      onValueChange: ([from, to]) => update({ yearSoldFrom: from, yearSoldTo: to }),
    },
  ];
}

function numbers(unit: string, min: SearchBound, max: SearchBound, filters: Filters, update: Update) {
  return {
    type: 'input',
    input: unit,
    inputRangeProps: { values: [filters[min], filters[max]] },
    // An empty field reads 0, and no home costs less than that.
    onValueChange: ([least, most]) => update({ [min]: least || undefined, [max]: most || undefined }),
  } satisfies Partial<SelectionBoxProps>;
}

const LAST_DECADE = Number(buildYearSteps.at(-1));

/** Years between two steps belong to the earlier one. */
function decadeStep(year: number) {
  return Math.max(0, buildYearSteps.filter((step) => Number(step) <= year).length - 1);
}
