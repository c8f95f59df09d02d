/*
 * Checks which filters of a saved search become details, and in which order. Fields that the
 * search name already shows, such as price and area, give none, and neither do false or zero
 * values.
 */
import type { SavedSearchQuery } from '@/domain/search/user-search';
import { formatSearchDetails } from './format-search-details';

// The energy labels go in as C then A and come out as "A/C", so the order of choosing does not
// show.
it.each<[query: SavedSearchQuery, details: string[]]>([
  [{ priceMax: 2_000_000, areaMin: 50, elevator: false, lotAreaMin: 0 }, []],
  [
    { lotAreaMin: 500, lotAreaMax: 1000, yearBuiltFrom: 1990 },
    ['500-1.000 m² grundareal', 'byggeår fra 1990'],
  ],
  [{ energyLabels: new Set(['C', 'A']), timeOnMarketMax: 14 }, ['energimærke A/C', 'maks 14 dage til salg']],
  [
    { scope: 'RENT', depositMax: 30_000, floorMin: 2, levelsMax: 1 },
    ['til leje', 'maks 30.000 kr. depositum', 'min 2 etage', 'maks 1 plan'],
  ],
])('tells what the name of search %# leaves out', (query, details) => {
  expect(formatSearchDetails(query)).toEqual(details);
});
