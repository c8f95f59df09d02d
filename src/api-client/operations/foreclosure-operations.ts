import { answers } from './operation';

export const foreclosureOperations = {
  foreclosureCasesSitemapIndex: answers<unknown>().get('/foreclosure-cases/sitemap/index'),
  getForeclosureCase: answers<unknown>().get('/foreclosure-case/{foreclosureCaseID}'),
  getForeclosureCases: answers<unknown>().get('/search/foreclosure-cases', {
    query: ['provinces', 'municipalities', 'jurisdictions', 'sortBy', 'page', 'perPage'],
  }),
  jurisdictions: answers<unknown>().get('/jurisdictions'),
  postForeclosureCaseInteraction: answers<unknown>().post(
    '/foreclosure-case/{foreclosureCaseID}/interaction',
    { body: 'postForeclosureCaseInteractionData' },
  ),
  postForeclosureCaseSignup: answers<unknown>().post('/foreclosure-case/{foreclosureCaseID}/signup', {
    body: 'postForeclosureCaseSignupData',
  }),
  searchForeclosureCasesByLocations: answers<unknown>().get('/search/locations/foreclosure-cases', {
    query: ['text!'],
  }),
  searchMapForeclosureCases: answers<unknown>().get('/search/map/foreclosure-cases', {
    query: ['sortBy', 'bbox!', 'page', 'perPage'],
  }),
};
