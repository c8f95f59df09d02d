export { AddressTimelineEventTypeEnum } from '@/api-client/enums';
export { AddressTimelineFactory } from './address-timeline-factory';
export { type AddressTimelineEvent, createAddressTimeline } from './create-address-timeline';
