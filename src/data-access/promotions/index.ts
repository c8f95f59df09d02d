export {
  DisplayOn as PromotionDisplayOn,
  PromotionInteractionSource,
  PromotionInteractionType,
  PromotionLimitPrecision,
  PromotionPlatform,
} from '@/api-client/enums';
export {
  type PromotionContent,
  PromotionContentLayout,
  parsePromotionContent,
} from './parse-promotion-content';
export {
  buildPromotionImpressionKey,
  isPromotionImpressionResetable,
  PROMOTIONS_IMPRESSIONS_MAX_SIZE,
  type PromotionImpression,
} from './promotion-impressions';
export { PromotionsQuery, promotionsQuery } from './promotions-query';
export {
  PROMOTIONS_IMPRESSIONS_STORAGE_KEY,
  type PromotionInteractionRequest,
  PromotionsService,
  type PromotionsStorageService,
  promotionsService,
} from './promotions-service';
export { PromotionsSessionQuery, promotionsSessionQuery } from './promotions-session-query';
export {
  PROMOTIONS_SESSION_ID_MAX_AGE,
  PromotionsSessionService,
  type PromotionsSessionStorageService,
  promotionsSessionService,
} from './promotions-session-service';
export { createInitialState, type PromotionsParams, promotionsStore } from './promotions-store';
