import { toList } from '@/domain/search/to-list';
import type { SavedSearchQuery } from '@/domain/search/user-search';
import { formatNumber } from './format-number';
import { formatMinMax, formatYearsPeriod } from './format-range';

/** What the name of a search leaves out: "til leje", "min 500 m² grundareal", "elevator". */
export function formatSearchDetails(query: SavedSearchQuery): string[] {
  const range = (
    field: 'lotArea' | 'timeOnMarket' | 'deposit' | 'floor' | 'levels' | 'numberOfRooms',
    unit: string,
  ) => formatMinMax(query[`${field}Min`], query[`${field}Max`], 'min', 'maks', '', unit, formatNumber);
  const years = formatYearsPeriod(query.yearBuiltFrom, query.yearBuiltTo, 'fra', 'til', '');
  const energyLabels = toList(query.energyLabels).sort().join('/');
  return [
    query.scope === 'RENT' && 'til leje',
    // Many a town gives its name to the municipality around it.
    toList(query.municipalities).length > 0 && toList(query.placeNames).length === 0 && 'hele kommunen',
    toList(query.cities).length > 0 && 'kun byen',
    range('lotArea', 'm² grundareal'),
    energyLabels && `energimærke ${energyLabels}`,
    years && `byggeår ${years}`,
    range('timeOnMarket', 'dage til salg'),
    range('deposit', 'kr. depositum'),
    query.filterBasement && 'kælder',
    query.filterOpenHouse && 'åbent hus',
    query.filterPriceDecrease && 'prisfald',
    query.balcony && 'altan',
    query.elevator && 'elevator',
    query.terrace && 'terrasse',
    range('floor', 'etage'),
    range('levels', 'plan'),
    // The name has the number, but not whether it is the least or the most.
    range('numberOfRooms', 'værelser'),
  ].flatMap((detail) => detail || []);
}
