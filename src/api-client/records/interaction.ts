import type { InteractionSourceEnum, InteractionType } from '@/api-client/enums';

/** The report of one event on a case or an address. */
export type Interaction = {
  type: InteractionType;
  source: InteractionSourceEnum;
  caseID?: string;
  addressID?: string;
  parameters?: Record<string, unknown>;
};
