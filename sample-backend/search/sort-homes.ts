import { areaPriceOf } from '../records/area-price';
import { financingOf } from '../records/financing';
import { atEachSale } from '../records/home-history';
import type { Home, HomeStatus, World } from '../world/world';

/** Sort keys of all searches. "createdAt" counts days like the time on the market. */
const KEYS = new Map<string, (home: Home) => number>(
  Object.entries({
    livingArea: (home) => home.livingArea,
    lotArea: (home) => home.lotArea,
    numRooms: (home) => home.rooms,
    price: (home) => home.price,
    soldPrice: (home) => home.sale?.price ?? 0,
    perAreaPrice: areaPriceOf,
    priceChange: (home) => home.priceChangePercentage,
    // The app calls this order "Månedlig ydelse": what the loan costs, not the owner's expenses.
    monthlyExpense: (home) => financingOf(home).grossMortgage,
    rent: (home) => home.monthlyExpense,
    deposit: (home) => home.price,
    durationMonths: (home) => home.rental?.longestMonths ?? 999,
    zipCode: (home) => home.road.zipCode,
    timeOnMarket: (home) => home.daysOnMarket,
    totalTimeOnMarket: (home) => home.totalDaysOnMarket,
    createdAt: (home) => home.daysOnMarket,
    soldDate: (home) => -(home.sale?.daysAgo ?? 0),
    // Homes without a price drop come last where the newest drop comes first.
    lastPriceDropAt: (home) => -(home.lastPriceDropDaysAgo ?? 99_999),
    random: (home) => home.seed,
  } satisfies Record<string, (home: Home) => number>),
);

const BY_ADDRESS = ['address', 'road'];

const orders = new WeakMap<World, Map<string, readonly Home[]>>();

/** In "everySale", a sold home stands once for each of its sales. */
type Group = HomeStatus | 'everySale';

/**
 * The homes of a group, or all, in ascending order of a sort key, those of equal value always in the same order,
 * so that no page repeats a home of another one. Sorted once for each key, as a search then only has to walk along.
 */
export function homesInOrder(world: World, sortBy: string, group?: Group): readonly Home[] {
  const known = orders.get(world) ?? new Map<string, readonly Home[]>();
  orders.set(world, known);
  const key = `${group}/${sortBy}`;
  const order = known.get(key) ?? sortHomes(homesOf(world, group), sortBy);
  known.set(key, order);
  return order;
}

function homesOf({ homes, today }: World, group?: Group) {
  if (!group) return homes;
  const status = group === 'everySale' ? 'sold' : group;
  const found = homes.filter((home) => home.status === status);
  return group === 'everySale' ? found.flatMap((home) => atEachSale(home, today)) : found;
}

function sortHomes(homes: readonly Home[], sortBy: string): readonly Home[] {
  if (BY_ADDRESS.includes(sortBy)) {
    const { compare } = new Intl.Collator('da', { numeric: true });
    const lines = new Map(
      homes.map((home) => [home, `${home.road.name} ${home.houseNumber}, ${home.floor} ${home.door}`]),
    );
    return homes.toSorted((one, other) => compare(lines.get(one) ?? '', lines.get(other) ?? ''));
  }
  const measure = KEYS.get(sortBy);
  if (!measure) return homes;
  const values = new Map(homes.map((home) => [home, measure(home)]));
  return homes.toSorted((one, other) => (values.get(one) ?? 0) - (values.get(other) ?? 0));
}
