/*
 * Extends the flat's case with counters and time on market, and gives another open house for
 * builds that ask for one.
 */
import type { Case, OpenHouse } from '@/api-client/records/case';
import { condoCase } from './condo';
import { caseRealtor } from './sample-realtor';

/**
 * The realtor's id and name are read from caseRealtor, the same object that condoCase has as its
 * realtor.
 */
export const sampleCase: Case = {
  ...condoCase,
  housingArea: 142,
  pageViews: 0,
  totalFavourites: 0,
  timeOnMarket: {
    current: { days: 19 },
    total: {
      days: 19,
      realtors: [{ days: 19, realtorId: caseRealtor.realtorID, realtorName: caseRealtor.name }],
    },
  },
};

/** Long past, where that of the sample case never comes. */
export const sampleOpenHouse: OpenHouse = {
  date: '2021-07-15T13:30:00Z',
  duration: 120,
  signUp: true,
  signUpUrl: 'https://husoghave.example/aabent-hus/tilmelding',
};
