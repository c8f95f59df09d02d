/*
 * Describes the backend's routes for case previews: one preview, its traffic and interactions, and
 * the searches over previews. The two filtered searches share one exported list of names, whose
 * order fixes their positional arguments.
 */
import type { CaseTraffic } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { LocationSearchResult } from '@/api-client/records/location';
import type { CasePreviewsPage } from '@/api-client/records/search-page';
import { answers, unread } from './operation';

/**
 * All 31 names are optional. A name added at the end would still move `ignoreApproximateLocation`,
 * which `searchPreviews` appends as position 32.
 */
export const PREVIEW_FILTERS = [
  'floorMin',
  'floorMax',
  'provinces',
  'municipalities',
  'cities',
  'zipCodes',
  'placeNames',
  'customAreas',
  'addressTypes',
  'priceMax',
  'priceMin',
  'freeText',
  'perPage',
  'page',
  'areaMin',
  'areaMax',
  'numberOfRoomsMin',
  'numberOfRoomsMax',
  'yearBuiltFrom',
  'yearBuiltTo',
  'lotAreaMin',
  'lotAreaMax',
  'basementAreaMin',
  'basementAreaMax',
  'filterBasement',
  'levelsMin',
  'levelsMax',
  'sortAscending',
  'realtorBranchName',
  'realtorID',
  'sortBy',
] as const;

/**
 * A body counts as required and so comes before optional query parameters:
 * `previewsPreviewIDInteractionPost` takes `previewID`, `casePreviewInteraction` and then
 * `userID`, with a `requiredCount` of 2.
 */
export const previewOperations = {
  previewsPreviewID: answers<CasePreview>().get('/previews/{previewID}', {
    query: ['ignoreApproximateLocation'],
  }),
  previewsPreviewIDInteractionPost: unread().post('/previews/{previewID}/interaction', {
    query: ['userID'],
    body: 'casePreviewInteraction',
    isReport: true,
  }),
  previewsPreviewIDTraffic: unread<CaseTraffic>().get('/previews/{previewID}/traffic', {
    query: ['interactionType!', 'granularity'],
  }),
  searchCasePreviewsByLocations: answers<LocationSearchResult>().get('/search/locations/previews', {
    query: ['addressTypes', 'text!'],
  }),
  searchListPreviews: answers<CasePreviewsPage>().get('/search/list/previews', { query: PREVIEW_FILTERS }),
  searchPreviews: answers<CasePreviewsPage>().get('/search/previews', {
    query: [...PREVIEW_FILTERS, 'ignoreApproximateLocation'],
  }),
};
