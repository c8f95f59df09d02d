import type { SearchBound } from '@/domain/search/filter-table';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import {
  defaultCaseMaxHousingArea,
  defaultCaseMaxPrice,
  defaultFloorMax,
  defaultLevelsMax,
  defaultLevelsMin,
  defaultLotAreaMax,
  defaultNumberOfRoomsMax,
  defaultRentalsMaxDeposit,
  defaultRentalsMaxRent,
  defaultTimeOnMarketMax,
  defaultYearBuiltFrom,
  defaultYearBuiltTo,
  maxYearSoldTo,
  maxYearSoldToFromGap,
  minYearSoldFrom,
} from '@/domain/shared-constants/filter-bounds';
import type { IconName } from '@/ui-assets/icon/icon';
import type { Feature } from './features';

type Titled = { title: string; icon: IconName };

export type RangeRow = Titled & {
  /** Many values, which can be typed too, or a few steps. */
  kind: 'range' | 'steps';
  fields: readonly [from: SearchBound, to: SearchBound];
  range: readonly [from: number, to: number];
  unit?: string;
  step?: number;
  /** How far chosen ends may stand apart. */
  maxGap?: number;
  allowOverlap?: boolean;
};

type FeaturesRow = Titled & { kind: 'features'; flags: readonly Feature[] };

export type FilterRow =
  RangeRow | FeaturesRow | (Titled & { kind: 'address-types' }) | (Titled & { kind: 'energy-labels' });

const ADDRESS_TYPES: FilterRow = { kind: 'address-types', title: 'Boligtype', icon: 'AddressTypeFilter' };
const PRICE: FilterRow = {
  kind: 'range',
  title: 'Pris',
  icon: 'PriceFilter',
  fields: ['priceMin', 'priceMax'],
  range: [0, defaultCaseMaxPrice],
  step: 10_000,
  unit: 'kr.',
};
const AREA: FilterRow = {
  kind: 'range',
  title: 'Boligstørrelse',
  icon: 'AddressSizeFilter',
  fields: ['areaMin', 'areaMax'],
  range: [0, defaultCaseMaxHousingArea],
  unit: 'm²',
};
const ROOMS: FilterRow = {
  kind: 'steps',
  title: 'Antal værelser',
  icon: 'RoomsFilter',
  fields: ['numberOfRoomsMin', 'numberOfRoomsMax'],
  range: [0, defaultNumberOfRoomsMax],
};
const PLOT: FilterRow = {
  kind: 'range',
  title: 'Grundareal',
  icon: 'LotArea',
  fields: ['lotAreaMin', 'lotAreaMax'],
  range: [0, defaultLotAreaMax],
  unit: 'm²',
};
const YEAR_BUILT: FilterRow = {
  kind: 'range',
  title: 'Byggeår',
  icon: 'YearOfConstructionFilter',
  fields: ['yearBuiltFrom', 'yearBuiltTo'],
  range: [defaultYearBuiltFrom, defaultYearBuiltTo],
  unit: 'År',
};
const FLOOR: FilterRow = {
  kind: 'steps',
  title: 'Etage',
  icon: 'FloorNumberFilter',
  fields: ['floorMin', 'floorMax'],
  range: [0, defaultFloorMax],
};
const LEVELS: FilterRow = {
  kind: 'steps',
  title: 'Plan',
  icon: 'NumberOfFloorsFilter',
  fields: ['levelsMin', 'levelsMax'],
  range: [defaultLevelsMin, defaultLevelsMax],
};
const FEATURES: FeaturesRow = {
  kind: 'features',
  title: 'Vis kun boliger med',
  icon: 'AddressesWithFilter',
  flags: ['filterBasement', 'filterOpenHouse', 'filterPriceDecrease', 'balcony', 'elevator', 'terrace'],
};

/** The filters of each kind of search, from top to bottom. */
export const FILTER_ROWS: Record<MobileSearchScope, readonly FilterRow[]> = {
  on_market: [
    ADDRESS_TYPES,
    PRICE,
    AREA,
    ROOMS,
    PLOT,
    { kind: 'energy-labels', title: 'Energimærke', icon: 'EnergyFilter' },
    YEAR_BUILT,
    {
      kind: 'range',
      title: 'Dage til salg',
      icon: 'TimeOnMarketFilter',
      fields: ['timeOnMarketMin', 'timeOnMarketMax'],
      range: [0, defaultTimeOnMarketMax],
      unit: 'Dage',
      allowOverlap: true,
    },
    FEATURES,
    FLOOR,
    LEVELS,
  ],
  sold: [
    ADDRESS_TYPES,
    PRICE,
    AREA,
    ROOMS,
    {
      kind: 'range',
      title: 'Periode',
      icon: 'PeriodFilter',
      fields: ['yearSoldFrom', 'yearSoldTo'],
      range: [minYearSoldFrom, maxYearSoldTo],
      maxGap: maxYearSoldToFromGap,
    },
  ],
  preview: [ADDRESS_TYPES, PRICE, AREA, ROOMS],
  rent: [
    ADDRESS_TYPES,
    {
      kind: 'range',
      title: 'Husleje',
      icon: 'PriceFilter',
      fields: ['rentMin', 'rentMax'],
      range: [0, defaultRentalsMaxRent],
      step: 1000,
      unit: 'kr.',
    },
    AREA,
    ROOMS,
    {
      kind: 'range',
      title: 'Depositum',
      icon: 'PriceFilter',
      fields: ['depositMin', 'depositMax'],
      range: [0, defaultRentalsMaxDeposit],
      step: 1000,
      unit: 'kr.',
    },
    FLOOR,
    LEVELS,
    { ...FEATURES, flags: ['balcony', 'elevator', 'terrace'] },
  ],
};

/** Those of homes for sale that narrow homes that come soon, too. */
export const ROWS_KEPT_FOR_PREVIEWS: readonly FilterRow[] = [
  PLOT,
  YEAR_BUILT,
  { ...FEATURES, flags: ['filterBasement'] },
  FLOOR,
  LEVELS,
];
