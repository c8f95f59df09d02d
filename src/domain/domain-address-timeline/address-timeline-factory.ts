import { Factory } from 'fishery';
import { timelineEvents } from '@/domain/samples/timeline-events';
import { type AddressTimelineEvent, createAddressTimeline } from './create-address-timeline';

/** A history with every kind of event. */
export const AddressTimelineFactory = Factory.define<AddressTimelineEvent[]>(() =>
  createAddressTimeline(timelineEvents),
);
