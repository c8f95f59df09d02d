/*
 * Checks the parameters that the analytics hooks send, using an analytics in memory that records
 * events in `sent`. A test picks one operation and runs it through paramsOf, which waits for the
 * event and returns its parameters. The record is emptied before each test, since paramsOf reads
 * the first event in it.
 */
import { renderHook } from '@testing-library/react-native';
import { useFavoritesAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-favorites-analytics';
import { installAnalytics } from '@/platform/analytics/analytics';
import { createMemoryAnalytics } from '@/platform/analytics/memory-analytics';
import { useNewsAnalytics } from './use-news-analytics';
import { useSearchAnalytics } from './use-search-analytics';
import { useViewResultsAnalytics } from './use-view-results-analytics';

/**
 * Puts the operations of four hooks in one object, so that a test can pick any of them by name. If
 * two hooks shared a name, the later one would win.
 */
function useAreaAnalytics() {
  return {
    ...useFavoritesAnalytics(),
    ...useNewsAnalytics(),
    ...useSearchAnalytics(),
    ...useViewResultsAnalytics(),
  };
}

const sent: unknown[][] = [];

beforeEach(() => {
  sent.length = 0;
  // An event is kept as the list of its arguments, which is why paramsOf finds the parameters at
  // index 1.
  installAnalytics(createMemoryAnalytics({ onEvent: (...event) => sent.push(event) }));
  // Keeps the message about a road without a name out of the test output.
  jest.spyOn(console, 'log').mockImplementation();
});

async function paramsOf(track: (analytics: ReturnType<typeof useAreaAnalytics>) => void) {
  track(renderHook(useAreaAnalytics).result.current);
  // Lets waiting promise callbacks run before the record is read.
  await new Promise(setImmediate);
  // Undefined when nothing was sent, which is what the silent cases expect. A second call in one
  // test would still read the first event.
  return sent[0]?.[1];
}

// A full link and a path with a slash at its end give the same name, and a name of 150 letters is
// cut to 99.
it.each([
  ['https://kalvora.example/nyheder/rente', 'rente'],
  ['/nyheder/rente/', 'rente'],
  [`/nyheder/${'x'.repeat(150)}`, 'x'.repeat(99)],
])('names the article behind %s', async (link, variation) => {
  expect(await paramsOf(({ trackNewsTab }) => trackNewsTab(link))).toEqual({
    type: 'nyheder list',
    variation,
    position: 'list',
  });
});

it('says nothing of what has no name', async () => {
  // An empty link splits into one empty part, so there is no article to name and no event.
  expect(await paramsOf(({ trackNewsTab }) => trackNewsTab(''))).toBeUndefined();
  expect(await paramsOf(({ trackListviewSwap }) => trackListviewSwap('notes'))).toBeUndefined();
});

/**
 * A described place has all five fields, so a case overrides just the ones that its group fills.
 */
const nowhere = {
  searchStreetName: '',
  searchPostCode: '',
  searchCommune: '',
  searchLocation: '',
  searchPlace: '',
};

// In the last two cases, a road without a name and no suggestion at all, the place fields are
// missing rather than empty.
it.each([
  [
    { group: 'roads', name: 'Åvej, 8000 Aarhus C' },
    { ...nowhere, searchStreetName: 'Åvej', searchPostCode: '8000 Aarhus C' },
  ],
  [
    { group: 'zipCodes', name: '8000 Aarhus C' },
    { ...nowhere, searchPostCode: '8000 Aarhus C' },
  ],
  [
    { group: 'cities', name: 'Odense' },
    { ...nowhere, searchLocation: 'Odense' },
  ],
  [{ group: 'roads' }, {}],
  [undefined, {}],
])('tells of the suggestion %j', async (suggestion, place) => {
  // The count of 0 is expected as an empty string, and so are the three summaries when no filters
  // are given.
  expect(await paramsOf(({ trackSelectSuggestion }) => trackSelectSuggestion(suggestion, 'søg', 0))).toEqual({
    ...place,
    AnalyticsParameterSearchTerm: 'søg',
    searchResults: '',
    searchType: 'tilsalg',
    searchFilterDetails: '',
    searchFilterRentAndSold: '',
    searchFilterPriceAndSize: '',
    searchFilterFreeText: '',
    searchFilterHousingType: '',
    searchFilterInclude: 'withCellar:false|withPriceDecrease:false|withOpenHouse:false',
  });
});

it('counts a bound of 0 as set, and an empty list as not', async () => {
  // The minimum of 0 makes rooms true and the 120 makes size true, while the empty list leaves
  // elabel false and the false preSale leaves projsale false.
  const filters = { numberOfRoomsMin: 0, energyLabels: [], areaMax: 120, preSale: false };
  const params = await paramsOf(({ trackSelectSuggestion }) =>
    trackSelectSuggestion(undefined, '', 3, 'off-market', filters),
  );
  expect(params).toMatchObject({
    searchResults: 3,
    searchType: 'solgte',
    searchFilterDetails:
      'rooms:true|sqm:false|elabel:false|byear:false|idle:false|floor:false|level:false|projsale:false',
    searchFilterPriceAndSize: 'price:false|size:true',
  });
});

it('tells where the shown results lie', async () => {
  const cities = [{ name: 'Odense' }, { name: 'Skagen' }];
  const search = {
    cities,
    roads: ['Åvej, 8000', 'Byvej'],
    zipCodes: [{ name: '2100' }],
    scope: 'sold',
  } as const;
  // "Byvej" has no post code and leaves no gap between the bars. The codes from the roads come
  // before those from zipCodes.
  expect(await paramsOf(({ logPage }) => logPage(search))).toEqual({
    searchLocation: 'Odense|Skagen',
    searchCommune: '',
    searchPlace: '',
    searchRegion: '',
    searchType: 'solgte',
    searchStreetName: 'Åvej|Byvej',
    searchPostCode: '8000|2100',
  });
});
