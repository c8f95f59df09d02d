import type { AddressTimelineEvent } from '@/api-client/records/address-timeline';

/** Every kind of event, in no order, as the backend sends them. */
export const timelineEvents: AddressTimelineEvent[] = [
  { at: '2010-12-01T00:00:00Z', type: 'built' },
  { at: '2020-12-01T00:00:00Z', type: 'renovated' },
  { at: '2020-10-01T00:00:00Z', type: 'open' },
  { at: '2020-11-11T00:00:00Z', type: 'price_change', price: 950_000, aux: { difference: -50_000 } },
  { at: '2021-12-10T00:00:00Z', type: 'price_change', price: 1_050_000, aux: { difference: 100_000 } },
  { at: '2021-12-17T00:00:00Z', type: 'sold', aux: { type: 'normal' } },
  { at: '2022-02-17T00:00:00Z', type: 'sold', aux: { type: 'family' } },
  { at: '2021-09-17T00:00:00Z', type: 'sold', aux: { type: 'auction' } },
  { at: '2021-09-17T00:00:00Z', type: 'sold', aux: { type: 'other' } },
  { at: '2020-12-01T00:00:00Z', type: 'closed' },
];
