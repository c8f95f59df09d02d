import type { Bank } from '@/api-client/records/bank';
import type { Bbox, CustomArea } from '@/api-client/records/location';
import { answers } from './operation';

export const miscellaneousOperations = {
  aggregateBbox: answers<Bbox>().get('/bbox', {
    query: [
      'provinces',
      'municipalities',
      'zipCodes',
      'cities',
      'jurisdictions',
      'roads',
      'placeNames',
      'customAreas',
    ],
  }),
  calculateMortgageBanks: answers<Bank[]>().get('/calculate_mortgage/banks', {
    query: ['addressType', 'mortgageSource'],
  }),
  calculateMortgageCasePreviewBanks: answers<unknown>().get('/calculate_mortgage_case_preview/banks'),
  doc: answers<unknown>().get('/doc'),
  getAllCustomAreas: answers<{ customAreas?: CustomArea[] }>().get('/custom_areas'),
  getBank: answers<unknown>().get('/calculate_mortgage/banks/{bankName}', {
    query: ['addressType', 'mortgageSource'],
  }),
  getCustomAreaPageInfo: answers<unknown>().get('/custom_areas/{customAreaID}/page_info'),
  health: answers<unknown>().get('/health'),
  locationsSlug: answers<unknown>().get('/locations/slug', {
    query: ['provinces', 'municipalities', 'cities', 'roads', 'placeNames', 'customAreas'],
  }),
  mailerWebhookEvent: answers<unknown>().post('/mailer/webhook', { body: 'mailerWebhookEvent' }),
  ping: answers<unknown>().get('/ping'),
  pingWithMessage: answers<unknown>().post('/ping', { body: 'pingMessageBody' }),
  postInteraction: answers<unknown>().post('/interactions', { body: 'interaction' }),
};
