import type {
  DisplayOn,
  PromotionInteractionSource,
  PromotionInteractionType,
  PromotionLimitPrecision,
} from '@/api-client/enums';

/** One piece of sponsored content. */
export type PromotionRecord = {
  promotionID: string;
  /** Sent back in `exclude` once the user has seen the promotion often enough. */
  serialID: string;
  name?: string;
  promoterID?: string;
  /** The lowest comes first. */
  rank: number;
  isAdvertisement?: boolean;
  createdAt?: string;
  updatedAt?: string;
  limits: { user?: PromotionLimit[] | null };
  /** The JSON text of a `PromotionContent`. */
  content: string;
  displayOn?: DisplayOn;
};

/** How many interactions of one kind a user may have within a period. */
export type PromotionLimit = {
  interactionType: PromotionInteractionType;
  precision: PromotionLimitPrecision;
  amount: number;
};

export type PostPromotionInteraction = {
  promotionID: string;
  caseID?: string;
  type: PromotionInteractionType;
  source: PromotionInteractionSource;
  sessionID: string;
};
