import type {
  NotificationFavoritePropertyOffMarketTypeEnum,
  NotificationFavoritePropertyOnMarketTypeEnum,
  NotificationFavoritePropertyOpenHouseTypeEnum,
  NotificationFavoritePropertyPriceChangeTypeEnum,
  NotificationFavoritePropertyRegisteredTypeEnum,
} from '@/api-client/enums';
import type { Address } from './address';
import type { Case } from './case';
import type { CasePreview } from './case-preview';

/** The notifications of one day. */
export type UserNotification = {
  /** YYYY-MM-DD, unique within the list. */
  date: string;
  favoriteAddresses?: FavoriteAddressNotification[];
  savedSearches?: SavedSearchNotification[];
};

/** One saved home on one day. */
export type FavoriteAddressNotification = {
  /** The home's current listing. */
  caseID?: string;
  address: Address;
  events: NotificationFavoriteProperty[];
  /** Events not yet viewed. */
  newNotificationsAmount: number;
};

/** One event of a saved home. */
export type NotificationFavoriteProperty =
  | {
      notificationID: string;
      type: NotificationFavoritePropertyOnMarketTypeEnum;
      priceCash: number;
    }
  | {
      notificationID: string;
      type: NotificationFavoritePropertyOffMarketTypeEnum;
    }
  | {
      notificationID: string;
      type: NotificationFavoritePropertyOpenHouseTypeEnum;
      /** The duration is in minutes. */
      nextOpenHouse: { date: string; signUp: boolean; duration: number };
    }
  | {
      notificationID: string;
      type: NotificationFavoritePropertyPriceChangeTypeEnum;
      priceCash: number;
      /** The price before the change. */
      originalPrice: number;
    }
  | {
      notificationID: string;
      type: NotificationFavoritePropertyRegisteredTypeEnum;
      registeredPrice: number;
    };

/** One saved search on one day. */
export type SavedSearchNotification = {
  savedSearchID: string;
  savedSearchName: string;
  /** Hits not yet viewed. */
  newNotificationsAmount: number;
  createdAt?: string;
} & { [news in SavedSearchNews]?: number };

/** What is counted of the homes that a saved search finds. */
export type SavedSearchNews = 'newCases' | 'priceChanges' | 'casePreviews';

/** The homes behind one saved-search notification. */
export type NotificationSearchCases = {
  isNew?: Case[];
  priceChanges?: Case[];
  previews?: CasePreview[];
};
