import type { PostBannerInteraction } from '@/api-client/records/banner';
import type { CasePreviewInteraction } from '@/api-client/records/case-preview';
import type { Interaction } from '@/api-client/records/interaction';
import type { PostUserPointOfInterest } from '@/api-client/records/point-of-interest';
import type { PostPromotionInteraction } from '@/api-client/records/promotion';
import type { CasesStatsRequestBodyItem } from '@/api-client/records/statistics';
import type {
  FavoriteData,
  FavoriteFolder,
  FavoriteItemFolder,
  UserTokenBody,
  UserUpdate,
} from '@/api-client/records/user';
import type { UserSearch } from '@/domain/search/user-search';

/** What goes out as JSON, by the name of its parameter. */
export type RequestBodies = {
  casePreviewInteraction: CasePreviewInteraction;
  casesStatsRequestBodyItem: readonly CasesStatsRequestBodyItem[];
  favoriteAddress: FavoriteData;
  favoriteFolder: FavoriteFolder;
  favoriteItemFolder: FavoriteItemFolder;
  favoritePreview: FavoriteData;
  interaction: Interaction;
  mailerWebhookEvent: object;
  pingMessageBody: object;
  postBannerInteraction: PostBannerInteraction;
  postForeclosureCaseInteractionData: object;
  postForeclosureCaseSignupData: object;
  postPromotionInteraction: PostPromotionInteraction;
  postUserPointOfInterest: PostUserPointOfInterest;
  satisfactionSurveyBuyer: object;
  satisfactionSurveySeller: object;
  search: UserSearch;
  userTokenBody: UserTokenBody;
  userTokenBody1: UserTokenBody;
  userUpdate: UserUpdate;
};

export type RequestBodyName = keyof RequestBodies;
