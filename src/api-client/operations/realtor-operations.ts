import type { LocationSearchResult } from '@/api-client/records/location';
import type { Realtor } from '@/api-client/records/realtor';
import type { RealtorsPage } from '@/api-client/records/search-page';
import { answers } from './operation';

export const realtorOperations = {
  getRealtorsByBranch: answers<Realtor[]>().get('/realtors/branch/{realtorBranchName}'),
  realtorsCaseCount: answers<number>().get('/realtors/{realtorID}/count'),
  realtorsCount: answers<{ totalCount: number }>().get('/realtors/count'),
  realtorsRealtorID: answers<Realtor>().get('/realtors/{realtorID}'),
  searchRealtors: answers<RealtorsPage>().get('/search/realtors', {
    query: ['locationType!', 'locationName!', 'addressType', 'sortBy', 'sortAscending'],
  }),
  searchRealtorsByLocations: answers<LocationSearchResult>().get('/search/locations/realtors', {
    query: ['text!'],
  }),
};
