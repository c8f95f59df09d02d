import type { GetSatisfactionSurveyByHashResultTypeEnum } from '@/api-client/enums';
import { answers, unread } from './operation';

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
  getBannerFeed: unread().get('/feed/banner', {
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
  getFacebookFeed: unread().get('/feed/facebook', { query: ADVERTISING_FEED, auth: 'basic' }),
  getFacebookPreviewFeed: unread().get('/feed/facebook/previews', {
    query: ['zipCodes', 'addressTypes'],
    auth: 'basic',
  }),
  getGoogleFeedCSV: unread<string>().get('/feed/google', { query: ADVERTISING_FEED, auth: 'basic' }),

  getPoll: unread().get('/poll/{pollID}'),
  getPollAnswers: unread().get('/polls/{pollID}/answers'),
  getPolls: unread().get('/polls'),
  pollVote: unread().post('/polls/{pollID}/answers/{answerID}/vote'),

  getSatisfactionSurveyByHash: answers<{ type: GetSatisfactionSurveyByHashResultTypeEnum }>().get(
    '/satisfaction-survey/{caseCustomerHash}',
  ),
  postSatisfactionSurveyBuyerSubmit: unread().post('/satisfaction-survey/buyer/{caseCustomerHash}/submit', {
    body: 'satisfactionSurveyBuyer',
  }),
  postSatisfactionSurveySellerSubmit: unread().post('/satisfaction-survey/seller/{caseCustomerHash}/submit', {
    body: 'satisfactionSurveySeller',
  }),
  putSatisfactionSurveyDecline: unread().put('/satisfaction-survey/{caseCustomerHash}/decline'),

  sitemapFile: unread().get('/sitemap/{sitemapFileNumber}'),
  sitemapIndex: unread().get('/sitemap/index'),
};
