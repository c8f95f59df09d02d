import type { Banner } from '@/api-client/records/banner';
import type { PromotionRecord } from '@/api-client/records/promotion';
import { answers, unread } from './operation';

/** Sponsored content, and the banner of the web site. */
export const promotionOperations = {
  getPromotion: answers<PromotionRecord>().get('/promotion/{promotionID}'),
  getPromotions: answers<{ promotions?: PromotionRecord[] }>().get('/promotion', {
    query: [
      'limit!',
      'price',
      'municipalityCode',
      'addressType',
      'energyLabel',
      'displayOn',
      'platform',
      'sessionID',
      'exclude',
    ],
  }),
  postPromotionInteraction: unread().post('/promotion/interactions', {
    body: 'postPromotionInteraction',
    auth: 'bearer',
    isReport: true,
  }),

  getBanner: answers<Banner>().get('/banner/{bannerID}'),
  getBannerRandom: answers<Banner | undefined>().get('/banner'),
  postBannerInteraction: unread().post('/banner/interactions', {
    body: 'postBannerInteraction',
    isReport: true,
  }),
};
