/*
 * Describes the backend's routes for cases and rentals: one case with its figures, counts and
 * statistics, and the searches. The filter names are kept in lists that the search rows spread
 * together, since the page, list and map searches share most filters but differ in order and
 * extras. The order of the spreads decides both the order of the query and that of the positional
 * arguments, so a name inserted into a shared list shifts the later arguments of each search that
 * uses it.
 */
import type { Case, CaseTimelineEvent, CaseTotals, CaseTraffic } from '@/api-client/records/case';
import type { LocationSearchResult } from '@/api-client/records/location';
import type { CasesPage } from '@/api-client/records/search-page';
import type { CaseStatistic } from '@/api-client/records/statistics';
import { answers, unread } from './operation';

/**
 * Kept apart from `BUILDING_AND_TIME` because `searchCases` puts the paging names between the two.
 * With 16 names here, `perPage` is its 17th position and `page` its 18th.
 */
const PLACE_AND_PRICE = [
  'floorMin',
  'floorMax',
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'roads',
  'placeNames',
  'customAreas',
  'addressTypes',
  'priceMax',
  'priceMin',
  'monthlyExpenseMin',
  'monthlyExpenseMax',
  'freeText',
  'filterOpenHouse',
] as const;

/**
 * In `searchCases` these 20 names take positions 19 to 38, but in `searchListCases` and
 * `searchMapCases` they take 17 to 36, as no paging names come before them.
 */
const BUILDING_AND_TIME = [
  'energyLabels',
  'areaMin',
  'areaMax',
  'numberOfRoomsMin',
  'numberOfRoomsMax',
  'yearBuiltFrom',
  'yearBuiltTo',
  'lotAreaMin',
  'lotAreaMax',
  'levelsMin',
  'levelsMax',
  'presale',
  'basementAreaMin',
  'basementAreaMax',
  'filterPriceDrop',
  'lastPriceDropAtMax',
  'costMin',
  'costMax',
  'timeOnMarketMin',
  'timeOnMarketMax',
] as const;

/**
 * `yearSoldMin` and `yearSoldMax` are sent in the date form: a `Date` goes out as its day in UTC
 * and a text unchanged, unlike the plain numbers of `yearSoldFrom` and `yearSoldTo`.
 */
const LAST_FILTERS = ['filterBasement', 'yearSoldMin', 'yearSoldMax', 'highlighted'] as const;

/**
 * The unbroken run of 40 filters for the list and map searches, so what they add, such as `bbox`,
 * starts at position 41. `searchCases` can't use it, because it has other names in between.
 */
const CASE_FILTERS = [...PLACE_AND_PRICE, ...BUILDING_AND_TIME, ...LAST_FILTERS] as const;

/**
 * Sorting comes first here, unlike in the case filters. The 27 names open all three rental
 * searches, so position 28 is the first at which those differ.
 */
const RENTAL_FILTERS = [
  'sortBy',
  'sortAscending',
  'timeOnMarketMax',
  'addressTypes',
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'roads',
  'placeNames',
  'customAreas',
  'rentMin',
  'rentMax',
  'areaMin',
  'areaMax',
  'numberOfRoomsMin',
  'numberOfRoomsMax',
  'depositMin',
  'depositMax',
  'durationMonthsMin',
  'durationMonthsMax',
  'petsAllowed',
  'rightOfFirstRefusal',
  'levelsMin',
  'levelsMax',
  'floorMin',
  'floorMax',
] as const;

/**
 * For the page and list searches. The map search spells out its own tail, as it has `bbox` and no
 * `realtorID`: position 28 is `realtorID` here but `lastPriceDropAtMax` there.
 */
const RENTAL_SEARCH = [
  ...RENTAL_FILTERS,
  'realtorID',
  'perPage',
  'page',
  'lastPriceDropAtMax',
  'polygon',
  'radius',
  'balcony',
  'terrace',
  'elevator',
  'multiPolygon',
] as const;

/**
 * A row without `auth` leaves that field undefined; the two partner rows ask for basic
 * authentication. For `casesCaseIDTraffic` the positions are `caseID`, `interactionType`,
 * `granularity`, with the first two required.
 */
export const caseOperations = {
  casesCaseID: answers<Case>().get('/cases/{caseID}'),
  casesCaseIDStats: answers<CaseTotals>().get('/cases/{caseID}/stats'),
  casesCaseIDTimeline: unread<{ timeline?: CaseTimelineEvent[] }>().get('/cases/{caseID}/timeline'),
  casesCaseIDTraffic: unread<CaseTraffic>().get('/cases/{caseID}/traffic', {
    query: ['interactionType!', 'granularity'],
  }),
  casesOpenCount: answers<{ totalCount: number }>().get('/cases/open/count'),
  getOblique: unread().get('/cases/{caseID}/oblique', { query: ['direction'] }),
  partnerJyskeBankCasesCaseID: unread().get('/partner/jyskebank/cases/{caseID}', { auth: 'basic' }),
  partnerJyskeBankSearchCasesByLocations: unread().get('/partner/jyskebank/search/cases', {
    query: ['addressTypes', 'text!'],
    auth: 'basic',
  }),
  /** One list of points for each series that was asked for, in that order. */
  postCasesStats: answers<CaseStatistic[][]>().post('/cases/stats', { body: 'casesStatsRequestBodyItem' }),

  searchCases: answers<CasesPage>().get('/search/cases', {
    query: [
      ...PLACE_AND_PRICE,
      'perPage',
      'page',
      ...BUILDING_AND_TIME,
      'totalTimeOnMarketMin',
      'totalTimeOnMarketMax',
      ...LAST_FILTERS,
      'sortAscending',
      'polygon',
      'radius',
      'realtorBranchName',
      'realtorID',
      'balcony',
      'terrace',
      'elevator',
      'sortBy',
      'multiPolygon',
      'sortByDistanceCenter',
    ],
  }),
  searchListCases: answers<CasesPage>().get('/search/list/cases', {
    query: [
      ...CASE_FILTERS,
      'bbox',
      'polygon',
      'radius',
      'sortBy',
      'sortAscending',
      'realtorBranchName',
      'realtorID',
      'balcony',
      'terrace',
      'elevator',
      'perPage',
      'page',
      'multiPolygon',
      'sortByDistanceCenter',
    ],
  }),
  searchMapCases: answers<CasesPage>().get('/search/map/cases', {
    query: [
      ...CASE_FILTERS,
      'bbox',
      'polygon',
      'radius',
      'balcony',
      'terrace',
      'elevator',
      'sortBy',
      'sortAscending',
      'multiPolygon',
    ],
  }),
  searchCasesByLocations: answers<LocationSearchResult>().get('/search/locations/cases', {
    query: ['addressTypes', 'text!'],
  }),

  searchRentals: answers<CasesPage>().get('/search/rentals', { query: RENTAL_SEARCH }),
  searchListRentals: answers<CasesPage>().get('/search/list/rentals', { query: RENTAL_SEARCH }),
  searchMapRentals: answers<CasesPage>().get('/search/map/rentals', {
    query: [
      ...RENTAL_FILTERS,
      'lastPriceDropAtMax',
      'perPage',
      'page',
      'polygon',
      'radius',
      'bbox',
      'balcony',
      'terrace',
      'elevator',
      'multiPolygon',
    ],
  }),
  searchRentalsByLocations: answers<LocationSearchResult>().get('/search/locations/rentals', {
    query: ['addressTypes', 'text!'],
  }),
};
