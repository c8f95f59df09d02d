import { type FilterReader, PLAIN_FILTERS } from '@/domain/search/filter-table';
import type { MobileSearchScope } from '@/domain/search/search-filters';
import { FILTER_ROWS } from './filter-rows';

const READERS: Record<MobileSearchScope, FilterReader> = {
  on_market: 'cases',
  rent: 'rentals',
  sold: 'sold',
  preview: 'previews',
};

it.each(Object.keys(READERS) as MobileSearchScope[])(
  'offers no filter that a search in %s leaves out',
  (scope) => {
    const sent = PLAIN_FILTERS.filter(([, { sentTo }]) => sentTo.includes(READERS[scope]));
    const offered = FILTER_ROWS[scope].flatMap<string>((row) => {
      if ('fields' in row) return row.fields;
      return 'flags' in row ? row.flags : [];
    });
    expect(sent.map(([field]) => field)).toEqual(expect.arrayContaining(offered));
  },
);
