/** What a page view is counted under. */
export const TrackingPageGroup = {
  FrontpageSale: 'Frontpage|Sale',
  FrontpageRent: 'Frontpage|Rent',
  FrontpageSold: 'Frontpage|Sold',
  NotificationAll: 'Notification|All',
  NotificationProperties: 'Notification|Properties',
  NotificationSearches: 'Notification|Searches',
  SerpSaleList: 'Serp|Sale|List',
  SerpSaleMap: 'Serp|Sale|Map',
  SerpRentList: 'Serp|Rent|List',
  SerpRentMap: 'Serp|Rent|Map',
  SerpSoldList: 'Serp|Sold|List',
  SerpSoldMap: 'Serp|Sold|Map',
  /** Comes with the `caseID`. */
  VipSale: 'Vip|Sale',
  /** Comes with the `caseID`. */
  VipRent: 'Vip|Rent',
  /** Comes with the `addressID`. */
  VipSold: 'Vip|Sold',
  SavedProperties: 'Saved|Properties',
  SavedSearches: 'Saved|Searches',
  More: 'More',
} as const;
export type TrackingPageGroup = (typeof TrackingPageGroup)[keyof typeof TrackingPageGroup];
