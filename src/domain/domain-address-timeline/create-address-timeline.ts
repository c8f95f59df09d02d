import { AddressTimelineEventTypeEnum, RegistrationType } from '@/api-client/enums';
import type { AddressTimelineEvent as ReceivedEvent } from '@/api-client/records/address-timeline';
import {
  AddressTimelineEventLabel,
  AddressTimelineEventTitle,
} from '@/domain/shared-constants/timeline-texts';

/** One event of an address's history with its Danish texts. */
export type AddressTimelineEvent = ReceivedEvent & { title: string; label: string };

type EventKind = keyof typeof AddressTimelineEventTitle;

/** The history of an address, newest event first. One without a date has no place in it. */
export function createAddressTimeline(events?: readonly ReceivedEvent[] | null): AddressTimelineEvent[] {
  return (events ?? [])
    .filter(({ at }) => !Number.isNaN(Date.parse(at)))
    .map((event) => {
      const kind = kindOf(event);
      return { ...event, title: AddressTimelineEventTitle[kind], label: AddressTimelineEventLabel[kind] };
    })
    .sort((first, second) => Date.parse(second.at) - Date.parse(first.at));
}

function kindOf({ type, aux }: ReceivedEvent): EventKind {
  switch (type) {
    case AddressTimelineEventTypeEnum.PriceChange:
      return (aux?.difference ?? 0) > 0 ? 'PriceIncrease' : 'PriceDrop';
    case AddressTimelineEventTypeEnum.Sold:
      return (aux?.type && KIND_OF_SALE[aux.type]) ?? 'Unknown';
    default:
      return KIND_OF_EVENT[type] ?? 'Unknown';
  }
}

const KIND_OF_EVENT: { [type in AddressTimelineEventTypeEnum]?: EventKind } = {
  [AddressTimelineEventTypeEnum.Built]: 'Built',
  [AddressTimelineEventTypeEnum.Renovated]: 'Renovated',
  [AddressTimelineEventTypeEnum.Open]: 'Open',
  [AddressTimelineEventTypeEnum.Closed]: 'Closed',
};

const KIND_OF_SALE: Record<RegistrationType, EventKind> = {
  [RegistrationType.Normal]: 'SoldNormal',
  [RegistrationType.Family]: 'SoldFamily',
  [RegistrationType.Auction]: 'SoldAuction',
  [RegistrationType.Other]: 'SoldOther',
};
