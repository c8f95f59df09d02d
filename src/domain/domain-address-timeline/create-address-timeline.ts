import type { AddressTimelineEvent as ReceivedEvent } from '@/api-client/records/address-timeline';

/** One event of an address's history with its Danish texts. */
export type AddressTimelineEvent = ReceivedEvent & { title: string; label: string };
