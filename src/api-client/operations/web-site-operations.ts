import type { GetSatisfactionSurveyByHashResultTypeEnum } from '@/api-client/enums';
import { answers } from './operation';

const ADVERTISING_FEED = [
  'zipCodes',
  'addressTypes',
  'distinctions',
  'timeOnMarketLessThan',
  'timeOnMarketGreaterThan',
  'totalTimeOnMarketLessThan',
  'totalTimeOnMarketGreaterThan',
] as const;

/** Feeds, polls, satisfaction surveys and sitemaps: of use to the web site and its partners only. */
export const webSiteOperations = {
  getBannerFeed: answers<unknown>().get('/feed/banner', {
    query: [
      'zipCodes',
      'cities',
      'provinces',
      'addressTypes',
      'distinctions',
      'priceUnder2M',
      'livingAreaUnder160',
    ],
  }),
  getFacebookFeed: answers<unknown>().get('/feed/facebook', { query: ADVERTISING_FEED, auth: 'basic' }),
  getFacebookPreviewFeed: answers<unknown>().get('/feed/facebook/previews', {
    query: ['zipCodes', 'addressTypes'],
    auth: 'basic',
  }),
  /** No JSON, so to be called with `responseType: 'text'`. */
  getGoogleFeedCSV: answers<string>().get('/feed/google', { query: ADVERTISING_FEED, auth: 'basic' }),

  getPoll: answers<unknown>().get('/poll/{pollID}'),
  getPollAnswers: answers<unknown>().get('/polls/{pollID}/answers'),
  getPolls: answers<unknown>().get('/polls'),
  pollVote: answers<unknown>().post('/polls/{pollID}/answers/{answerID}/vote'),

  getSatisfactionSurveyByHash: answers<{ type: GetSatisfactionSurveyByHashResultTypeEnum }>().get(
    '/satisfaction-survey/{caseCustomerHash}',
  ),
  postSatisfactionSurveyBuyerSubmit: answers<unknown>().post(
    '/satisfaction-survey/buyer/{caseCustomerHash}/submit',
    { body: 'satisfactionSurveyBuyer' },
  ),
  postSatisfactionSurveySellerSubmit: answers<unknown>().post(
    '/satisfaction-survey/seller/{caseCustomerHash}/submit',
    { body: 'satisfactionSurveySeller' },
  ),
  putSatisfactionSurveyDecline: answers<unknown>().put('/satisfaction-survey/{caseCustomerHash}/decline'),

  sitemapFile: answers<unknown>().get('/sitemap/{sitemapFileNumber}'),
  sitemapIndex: answers<unknown>().get('/sitemap/index'),
};
