import type { SearchFilters } from '@/domain/search/search-filters';
import { interpolateResultsHeadline } from './interpolate-results-headline';

const odense = { municipalities: [{ name: 'Odense' }] };
const twoCities = { cities: [{ name: 'Ribe' }, { name: 'Varde' }] };

it.each<[number, Partial<SearchFilters>, string]>([
  [1234, { scope: 'on_market', ...odense }, '1.234 boliger til salg i Odense Kommune'],
  [5, { scope: 'sold', ...twoCities, addressTypes: ['villa'] }, '5 solgte huse i din søgning'],
  [0, { scope: 'rent', addressTypes: ['villa', 'condo'] }, '0 boliger til leje i din søgning'],
  [7, { scope: 'rent', provinces: ['Fyn'] }, '7 lejeboliger på Fyn'],
  [
    3,
    { scope: 'preview', customAreas: [{ name: '$& og omegn' }], addressTypes: ['villa'] },
    '3 huse kommer snart til salg i $& og omegn',
  ],
  [8, { scope: 'foreclosure', ...odense }, ''],
  [8, odense, ''],
  [-1, { scope: 'sold' }, ''],
  [Number.NaN, { scope: 'sold' }, ''],
])('%d homes of %j read "%s"', (count, filters, headline) => {
  expect(interpolateResultsHeadline(count, filters)).toBe(headline);
});

it('can name another place than the filters do', () => {
  const filters = { scope: 'rent', ...odense } as const;
  expect(interpolateResultsHeadline(3, filters, 'her omkring')).toBe('3 lejeboliger her omkring');
});
