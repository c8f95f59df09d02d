/*
 * Describes the routes that belong to no larger group, such as the box around a set of places,
 * mortgage banks, health checks and interaction reports. Like the other tables it is plain data,
 * merged by name into `operations`.
 */
import type { Bank } from '@/api-client/records/bank';
import type { Bbox, CustomArea } from '@/api-client/records/location';
import { answers, unread } from './operation';

/**
 * `ping` and `pingWithMessage` share a path and differ by method. `getBank` takes `bankName` from
 * its path as the first, required position, before the two optional filters that it shares with
 * `calculateMortgageBanks`.
 */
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
  calculateMortgageCasePreviewBanks: unread().get('/calculate_mortgage_case_preview/banks'),
  doc: unread().get('/doc'),
  getAllCustomAreas: unread<{ customAreas?: CustomArea[] }>().get('/custom_areas'),
  getBank: unread().get('/calculate_mortgage/banks/{bankName}', {
    query: ['addressType', 'mortgageSource'],
  }),
  getCustomAreaPageInfo: unread().get('/custom_areas/{customAreaID}/page_info'),
  health: unread().get('/health'),
  locationsSlug: unread().get('/locations/slug', {
    query: ['provinces', 'municipalities', 'cities', 'roads', 'placeNames', 'customAreas'],
  }),
  mailerWebhookEvent: unread().post('/mailer/webhook', { body: 'mailerWebhookEvent' }),
  ping: unread().get('/ping'),
  pingWithMessage: unread().post('/ping', { body: 'pingMessageBody' }),
  postInteraction: unread().post('/interactions', { body: 'interaction', isReport: true }),
};
