import { AddressType } from '@/api-client/enums';
import type { Municipality, Town } from './world';

type HouseMarket = Pick<Municipality, 'housePrice'>;

/** Kroner per square metre of an ordinary home of the kind; of its ground where there is only ground. */
export function pricePerSquareMetre(type: AddressType, { housePrice }: HouseMarket) {
  const market = PRICES[type] ?? HOUSE;
  return market(housePrice);
}

const HOUSE = (housePrice: number) => housePrice;
const GROUND = (housePrice: number) => Math.max(90, (housePrice - 7000) * 0.075);
const FARM = (housePrice: number) => 9000 + housePrice * 0.55;

const PRICES: Partial<Record<AddressType, (housePrice: number) => number>> = {
  [AddressType.TerracedHouse]: (housePrice) => 2500 + housePrice * 0.98,
  // Even in the cheapest towns a flat costs what it takes to build one.
  [AddressType.Condo]: (housePrice) => 8000 + housePrice * 0.84,
  [AddressType.VillaApartment]: (housePrice) => 3500 + housePrice * 0.95,
  [AddressType.Cooperative]: (housePrice) => 3500 + housePrice * 0.42,
  [AddressType.HolidayHouse]: (housePrice) => 9000 + housePrice * 0.95,
  [AddressType.Houseboat]: (housePrice) => housePrice * 0.7,
  [AddressType.Farm]: FARM,
  [AddressType.HobbyFarm]: FARM,
  [AddressType.FullYearPlot]: GROUND,
  [AddressType.HolidayPlot]: GROUND,
};

/** Where homes are dear they are soon sold. */
export function usualDaysForSale(perSquareMetre: number) {
  return Math.min(190, Math.max(38, 1_750_000 / perSquareMetre));
}

/** In per cent: whoever waits for a buyer takes less in the end. */
export function usualDiscount(daysForSale: number) {
  return 1.6 + daysForSale / 34;
}

/** The middle of a large town is dearer, its outskirts are cheaper than their municipality. */
export function townFactor(town: Town) {
  if (town.character === 'flats') return 1.06;
  return town.population < 4000 && town.municipality.population > 60_000 ? 0.86 : 1;
}

/** What homes cost in a year, measured against today. */
export function priceIndex(yearsAgo: number) {
  const whole = Math.floor(yearsAgo);
  const [later = 0.2, earlier = later] = [INDEX[whole], INDEX[whole + 1]];
  return later + (earlier - later) * (yearsAgo - whole);
}

/** From today backwards, year by year. */
const INDEX = [
  1, 0.965, 0.93, 0.9, 0.885, 0.935, 0.9, 0.81, 0.77, 0.745, 0.72, 0.69, 0.66, 0.635, 0.61, 0.6, 0.605, 0.625,
  0.65, 0.64, 0.72, 0.78, 0.76, 0.62, 0.53, 0.48, 0.455, 0.44, 0.42, 0.395, 0.37, 0.34, 0.31, 0.28, 0.26,
  0.25, 0.24, 0.23, 0.22, 0.21, 0.2,
];
