/*
 * Describes the backend's foreclosure routes as rows of data. All are made with `unread` and no
 * answer type, so callers get the answer as it comes, typed `unknown`.
 */
import { unread } from './operation';

/**
 * `searchMapForeclosureCases` takes `bbox` as its first position although `sortBy` is written
 * first. Of the two posts, only the interaction is marked as a report.
 */
export const foreclosureOperations = {
  foreclosureCasesSitemapIndex: unread().get('/foreclosure-cases/sitemap/index'),
  getForeclosureCase: unread().get('/foreclosure-case/{foreclosureCaseID}'),
  getForeclosureCases: unread().get('/search/foreclosure-cases', {
    query: ['provinces', 'municipalities', 'jurisdictions', 'sortBy', 'page', 'perPage'],
  }),
  jurisdictions: unread().get('/jurisdictions'),
  postForeclosureCaseInteraction: unread().post('/foreclosure-case/{foreclosureCaseID}/interaction', {
    body: 'postForeclosureCaseInteractionData',
    isReport: true,
  }),
  postForeclosureCaseSignup: unread().post('/foreclosure-case/{foreclosureCaseID}/signup', {
    body: 'postForeclosureCaseSignupData',
  }),
  searchForeclosureCasesByLocations: unread().get('/search/locations/foreclosure-cases', {
    query: ['text!'],
  }),
  searchMapForeclosureCases: unread().get('/search/map/foreclosure-cases', {
    query: ['sortBy', 'bbox!', 'page', 'perPage'],
  }),
};
