import type { AddressTimelineEventTypeEnum, RegistrationType } from '@/api-client/enums';

/** One event of an address's history as the backend sends it, in no particular order. */
export type AddressTimelineEvent = {
  /** Date and time in UTC. */
  at: string;
  type: AddressTimelineEventTypeEnum;
  price?: number;
  aux?: {
    /** Of a price change, in kroner; above 0 is an increase. */
    difference?: number;
    /** Of a sale. */
    type?: RegistrationType;
  };
};
