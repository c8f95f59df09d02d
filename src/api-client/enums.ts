/** The values that the backend reads and writes, each a record of names and a type of the same name. */

export const AddressType = {
  Villa: 'villa',
  TerracedHouse: 'terraced house',
  Condo: 'condo',
  HolidayHouse: 'holiday house',
  Allotment: 'allotment',
  Cooperative: 'cooperative',
  Farm: 'farm',
  FullYearPlot: 'full year plot',
  HolidayPlot: 'holiday plot',
  VillaApartment: 'villa apartment',
  CattleFarm: 'cattle farm',
  PigFarm: 'pig farm',
  PlantFarm: 'plant farm',
  Forest: 'forest',
  HobbyFarm: 'hobby farm',
  Special: 'special',
  Houseboat: 'houseboat',
} as const;
export type AddressType = (typeof AddressType)[keyof typeof AddressType];

export const CaseStatisticAddressType = {
  Villa: 'villa',
  TerracedHouse: 'terraced house',
  Condo: 'condo',
  HolidayHouse: 'holiday house',
  Allotment: 'allotment',
  Cooperative: 'cooperative',
  Farm: 'farm',
  FullYearPlot: 'full year plot',
  HolidayPlot: 'holiday plot',
  VillaApartment: 'villa apartment',
  CattleFarm: 'cattle farm',
  PigFarm: 'pig farm',
  PlantFarm: 'plant farm',
  Forest: 'forest',
  HobbyFarm: 'hobby farm',
  Special: 'special',
  VillaAndTerracedHouse: 'villa and terraced house',
  Houseboat: 'houseboat',
} as const;
export type CaseStatisticAddressType =
  (typeof CaseStatisticAddressType)[keyof typeof CaseStatisticAddressType];

export const CaseDistinction = {
  RealEstate: 'real_estate',
  Cooperative: 'cooperative',
  Rental: 'rental',
} as const;
export type CaseDistinction = (typeof CaseDistinction)[keyof typeof CaseDistinction];

export const CaseLabel = {
  NewOnKalvora: 'new_on_kalvora',
  ForSaleAgain: 'for_sale_again',
} as const;
export type CaseLabel = (typeof CaseLabel)[keyof typeof CaseLabel];

export const CaseStatus = {
  Open: 'open',
} as const;
export type CaseStatus = (typeof CaseStatus)[keyof typeof CaseStatus];

export const CaseTimelineEventType = {
  Open: 'open',
  PriceChange: 'price_change',
  Closed: 'closed',
  Registered: 'registered',
} as const;
export type CaseTimelineEventType = (typeof CaseTimelineEventType)[keyof typeof CaseTimelineEventType];

export const AddressTimelineEventTypeEnum = {
  Open: 'open',
  Closed: 'closed',
  Sold: 'sold',
  Built: 'built',
  Renovated: 'renovated',
  PriceChange: 'price_change',
} as const;
export type AddressTimelineEventTypeEnum =
  (typeof AddressTimelineEventTypeEnum)[keyof typeof AddressTimelineEventTypeEnum];

export const CaseUtilitiesConnectionFeeIncludedInPrice = {
  Excluded: 'excluded',
  PartiallyIncluded: 'partially included',
  FullyIncluded: 'fully included',
} as const;
export type CaseUtilitiesConnectionFeeIncludedInPrice =
  (typeof CaseUtilitiesConnectionFeeIncludedInPrice)[keyof typeof CaseUtilitiesConnectionFeeIncludedInPrice];

export const EnergyLabel = {
  A2010: 'A2010',
  A2015: 'A2015',
  A2020: 'A2020',
  A1: 'A1',
  A2: 'A2',
  A: 'A',
  B: 'B',
  C: 'C',
  D: 'D',
  E: 'E',
  F: 'F',
  G: 'G',
} as const;
export type EnergyLabel = (typeof EnergyLabel)[keyof typeof EnergyLabel];

export const EnergyLabelRecommendationEnergyLabelCurrentEnum = EnergyLabel;
export type EnergyLabelRecommendationEnergyLabelCurrentEnum =
  (typeof EnergyLabelRecommendationEnergyLabelCurrentEnum)[keyof typeof EnergyLabelRecommendationEnergyLabelCurrentEnum];

export const EnergyLabelRecommendationEnergyLabelRecommendedEnum = EnergyLabel;
export type EnergyLabelRecommendationEnergyLabelRecommendedEnum =
  (typeof EnergyLabelRecommendationEnergyLabelRecommendedEnum)[keyof typeof EnergyLabelRecommendationEnergyLabelRecommendedEnum];

export const RegistrationType = {
  Normal: 'normal',
  Family: 'family',
  Auction: 'auction',
  Other: 'other',
} as const;
export type RegistrationType = (typeof RegistrationType)[keyof typeof RegistrationType];

export const PreviewStatus = {
  Open: 'open',
  Converted: 'converted',
} as const;
export type PreviewStatus = (typeof PreviewStatus)[keyof typeof PreviewStatus];

export const MunicipalityPlanStatus = {
  Proposal: 'proposal',
  Adopted: 'adopted',
} as const;
export type MunicipalityPlanStatus = (typeof MunicipalityPlanStatus)[keyof typeof MunicipalityPlanStatus];

export const MunicipalityPlanType = {
  Municipality: 'municipality',
  Local: 'local',
} as const;
export type MunicipalityPlanType = (typeof MunicipalityPlanType)[keyof typeof MunicipalityPlanType];

export const DirectionType = {
  T: 't',
  N: 'n',
  S: 's',
  E: 'e',
  W: 'w',
} as const;
export type DirectionType = (typeof DirectionType)[keyof typeof DirectionType];

export const CaseStatisticLocationType = {
  Country: 'country',
  Region: 'region',
  Province: 'province',
  Municipality: 'municipality',
  ZipCode: 'zip_code',
  City: 'city',
} as const;
export type CaseStatisticLocationType =
  (typeof CaseStatisticLocationType)[keyof typeof CaseStatisticLocationType];

export const CaseStatisticType = {
  SoldPerAreaPrice: 'sold_per_area_price',
  SoldPerAreaPriceChange: 'sold_per_area_price_change',
  SoldPriceChangePercentage: 'sold_price_change_percentage',
  SoldTimeOnMarket: 'sold_time_on_market',
  SoldPrice: 'sold_price',
  SoldAmount: 'sold_amount',
  AmountForSale: 'amount_for_sale',
  Price: 'price',
  PerAreaPrice: 'per_area_price',
  PerAreaPriceChange: 'per_area_price_change',
  PriceChangePercentage: 'price_change_percentage',
} as const;
export type CaseStatisticType = (typeof CaseStatisticType)[keyof typeof CaseStatisticType];

export const RealtorStatsLocationType = {
  Province: 'province',
  Municipality: 'municipality',
  ZipCode: 'zip_code',
  City: 'city',
} as const;
export type RealtorStatsLocationType =
  (typeof RealtorStatsLocationType)[keyof typeof RealtorStatsLocationType];

export const RealtorStatsStatusClassification = {
  Sold: 'sold',
  Open: 'open',
} as const;
export type RealtorStatsStatusClassification =
  (typeof RealtorStatsStatusClassification)[keyof typeof RealtorStatsStatusClassification];

export const RealtorRatingStateEnum = {
  Valid: 'valid',
  TooFewAnswers: 'too_few_answers',
  NotEnoughSurveysSent: 'not_enough_surveys_sent',
} as const;
export type RealtorRatingStateEnum = (typeof RealtorRatingStateEnum)[keyof typeof RealtorRatingStateEnum];

export const SearchScope = {
  OnMarket: 'ON_MARKET',
  Sold: 'SOLD',
  Rent: 'RENT',
} as const;
export type SearchScope = (typeof SearchScope)[keyof typeof SearchScope];

export const SearchCasesSortBy = {
  Address: 'address',
  LivingArea: 'livingArea',
  LotArea: 'lotArea',
  Price: 'price',
  TimeOnMarket: 'timeOnMarket',
  TotalTimeOnMarket: 'totalTimeOnMarket',
  PerAreaPrice: 'perAreaPrice',
  ZipCode: 'zipCode',
  PriceChange: 'priceChange',
  NumRooms: 'numRooms',
  MonthlyExpense: 'monthlyExpense',
  Distance: 'distance',
  Random: 'random',
  LastPriceDropAt: 'lastPriceDropAt',
} as const;
export type SearchCasesSortBy = (typeof SearchCasesSortBy)[keyof typeof SearchCasesSortBy];

export const SearchQuerySortBy = {
  Address: 'address',
  LivingArea: 'livingArea',
  LotArea: 'lotArea',
  Price: 'price',
  TimeOnMarket: 'timeOnMarket',
  TotalTimeOnMarket: 'totalTimeOnMarket',
  PerAreaPrice: 'perAreaPrice',
  ZipCode: 'zipCode',
  PriceChange: 'priceChange',
  NumRooms: 'numRooms',
  MonthlyExpense: 'monthlyExpense',
  Distance: 'distance',
  LastPriceDropAt: 'lastPriceDropAt',
  CreatedAt: 'createdAt',
} as const;
export type SearchQuerySortBy = (typeof SearchQuerySortBy)[keyof typeof SearchQuerySortBy];

export const SearchRentalsSortBy = {
  CreatedAt: 'createdAt',
  Address: 'address',
  Rent: 'rent',
  Deposit: 'deposit',
  LivingArea: 'livingArea',
  NumRooms: 'numRooms',
  DurationMonths: 'durationMonths',
} as const;
export type SearchRentalsSortBy = (typeof SearchRentalsSortBy)[keyof typeof SearchRentalsSortBy];

export const SearchPreviewsSortBy = {
  CreatedAt: 'createdAt',
  LivingArea: 'livingArea',
  LotArea: 'lotArea',
  Price: 'price',
  PerAreaPrice: 'perAreaPrice',
  ZipCode: 'zipCode',
  NumRooms: 'numRooms',
  Random: 'random',
} as const;
export type SearchPreviewsSortBy = (typeof SearchPreviewsSortBy)[keyof typeof SearchPreviewsSortBy];

export const FavoritesSortBy = {
  Address: 'address',
  LivingArea: 'livingArea',
  LotArea: 'lotArea',
  Price: 'price',
  DaysForSale: 'daysForSale',
  PerAreaPrice: 'perAreaPrice',
  ZipCode: 'zipCode',
  PriceChange: 'priceChange',
  MonthlyRent: 'monthlyRent',
  CreatedAt: 'createdAt',
} as const;
export type FavoritesSortBy = (typeof FavoritesSortBy)[keyof typeof FavoritesSortBy];

export const ForeclosureCasesSortBy = {
  PublishedDate: 'publishedDate',
  AuctionDate: 'auctionDate',
} as const;
export type ForeclosureCasesSortBy = (typeof ForeclosureCasesSortBy)[keyof typeof ForeclosureCasesSortBy];

export const SearchQueryForeclosureAuctionTypeEnum = {
  All: 'All',
  New: 'New',
  FirstAuction: 'FirstAuction',
  SecondAuction: 'SecondAuction',
} as const;
export type SearchQueryForeclosureAuctionTypeEnum =
  (typeof SearchQueryForeclosureAuctionTypeEnum)[keyof typeof SearchQueryForeclosureAuctionTypeEnum];

export const SearchQueryForeclosureAuctionDatesEnum = {
  NumberOfDays: 'NumberOfDays',
  NextDay: 'NextDay',
  ThreeDays: 'ThreeDays',
  SevenDays: 'SevenDays',
  FourteenDays: 'FourteenDays',
  ThirtyDays: 'ThirtyDays',
} as const;
export type SearchQueryForeclosureAuctionDatesEnum =
  (typeof SearchQueryForeclosureAuctionDatesEnum)[keyof typeof SearchQueryForeclosureAuctionDatesEnum];

export const InteractionType = {
  ClickToRealtor: 'click_to_realtor',
  PresentationPageViewed: 'presentation_page_viewed',
  CalculateMortgage: 'calculate_mortgage',
  ClickCustomerToRealtor: 'click_customer_to_realtor',
  ClickHighlightToRealtor: 'click_highlight_to_realtor',
  ClickRentalToRealtor: 'click_rental_to_realtor',
  ClickForeclosureToRealtor: 'click_foreclosure_to_realtor',
  ClickOpenHouse: 'click_open_house',
  ClickFavorite: 'click_favorite',
  ClickToPartner: 'click_to_partner',
  ClickSavedAddressOnMarketAgain: 'click_saved_address_on_market_again',
  ClickSavedAddressNotOnMarketAnymore: 'click_saved_address_not_on_market_anymore',
  ClickSavedAddressSaleRegistred: 'click_saved_address_sale_registred',
  PresentationPageViewedHighlight: 'presentation_page_viewed_highlight',
  ClickHighlightFavorite: 'click_highlight_favorite',
} as const;
export type InteractionType = (typeof InteractionType)[keyof typeof InteractionType];

export const InteractionSourceEnum = {
  WebApp: 'web_app',
  Email: 'email',
  IosApp: 'ios_app',
  IosPushNotification: 'ios_push_notification',
  AndroidApp: 'android_app',
  AndroidPushNotification: 'android_push_notification',
  HuaweiApp: 'huawei_app',
  HuaweiPushNotification: 'huawei_push_notification',
  CustomerReport: 'customer_report',
  Affiliate: 'affiliate',
  CustomerApi: 'customer_api',
} as const;
export type InteractionSourceEnum = (typeof InteractionSourceEnum)[keyof typeof InteractionSourceEnum];

export const CaseInteractionInteractionSourceEnum = InteractionSourceEnum;
export type CaseInteractionInteractionSourceEnum =
  (typeof CaseInteractionInteractionSourceEnum)[keyof typeof CaseInteractionInteractionSourceEnum];

export const CasePreviewInteractionInteractionSourceEnum = InteractionSourceEnum;
export type CasePreviewInteractionInteractionSourceEnum =
  (typeof CasePreviewInteractionInteractionSourceEnum)[keyof typeof CasePreviewInteractionInteractionSourceEnum];

export const CasePreviewInteractionType = {
  ClickToRealtor: 'click_to_realtor',
  PresentationPageViewed: 'presentation_page_viewed',
  ClickFavorite: 'click_favorite',
  CalculateMortgage: 'calculate_mortgage',
} as const;
export type CasePreviewInteractionType =
  (typeof CasePreviewInteractionType)[keyof typeof CasePreviewInteractionType];

export const BannerInteractionSource = {
  WebApp: 'web_app',
  IosApp: 'ios_app',
  AndroidApp: 'android_app',
  HuaweiApp: 'huawei_app',
} as const;
export type BannerInteractionSource = (typeof BannerInteractionSource)[keyof typeof BannerInteractionSource];

export const BannerInteractionType = {
  View: 'view',
  Click: 'click',
} as const;
export type BannerInteractionType = (typeof BannerInteractionType)[keyof typeof BannerInteractionType];

export const PromotionInteractionSource = {
  WebApp: 'web_app',
  IosApp: 'ios_app',
  AndroidApp: 'android_app',
  HuaweiApp: 'huawei_app',
} as const;
export type PromotionInteractionSource =
  (typeof PromotionInteractionSource)[keyof typeof PromotionInteractionSource];

export const PromotionInteractionType = {
  View: 'view',
  Click: 'click',
} as const;
export type PromotionInteractionType =
  (typeof PromotionInteractionType)[keyof typeof PromotionInteractionType];

export const ForeclosureCaseInteraction = {
  PageVisited: 'page_visited',
  ClickToLawyer: 'click_to_lawyer',
  ClickToSopPrimary: 'click_to_sop_primary',
  ClickToSopSecondary: 'click_to_sop_secondary',
} as const;
export type ForeclosureCaseInteraction =
  (typeof ForeclosureCaseInteraction)[keyof typeof ForeclosureCaseInteraction];

export const MortgageSource = {
  WebPresentationPage: 'web_presentation_page',
  WebResultPage: 'web_result_page',
  AppPresentationPage: 'app_presentation_page',
} as const;
export type MortgageSource = (typeof MortgageSource)[keyof typeof MortgageSource];

export const DisplayOn = {
  PropertyDetailPage: 'property_detail_page',
  ResultListPage: 'result_list_page',
  OffMarketPropertyDetailPage: 'off_market_property_detail_page',
  FrontPage: 'front_page',
} as const;
export type DisplayOn = (typeof DisplayOn)[keyof typeof DisplayOn];

export const PromotionLimitPrecision = {
  Day: 'day',
  Week: 'week',
  Month: 'month',
  Year: 'year',
  Millenium: 'millenium',
} as const;
export type PromotionLimitPrecision = (typeof PromotionLimitPrecision)[keyof typeof PromotionLimitPrecision];

export const PromotionPlatform = {
  Website: 'website',
  Apps: 'apps',
} as const;
export type PromotionPlatform = (typeof PromotionPlatform)[keyof typeof PromotionPlatform];

export const NotificationFavoritePropertyOnMarketTypeEnum = {
  OnMarket: 'on_market',
} as const;
export type NotificationFavoritePropertyOnMarketTypeEnum =
  (typeof NotificationFavoritePropertyOnMarketTypeEnum)[keyof typeof NotificationFavoritePropertyOnMarketTypeEnum];

export const NotificationFavoritePropertyOffMarketTypeEnum = {
  OffMarket: 'off_market',
} as const;
export type NotificationFavoritePropertyOffMarketTypeEnum =
  (typeof NotificationFavoritePropertyOffMarketTypeEnum)[keyof typeof NotificationFavoritePropertyOffMarketTypeEnum];

export const NotificationFavoritePropertyOpenHouseTypeEnum = {
  OpenHouse: 'open_house',
} as const;
export type NotificationFavoritePropertyOpenHouseTypeEnum =
  (typeof NotificationFavoritePropertyOpenHouseTypeEnum)[keyof typeof NotificationFavoritePropertyOpenHouseTypeEnum];

export const NotificationFavoritePropertyPriceChangeTypeEnum = {
  PriceChange: 'price_change',
} as const;
export type NotificationFavoritePropertyPriceChangeTypeEnum =
  (typeof NotificationFavoritePropertyPriceChangeTypeEnum)[keyof typeof NotificationFavoritePropertyPriceChangeTypeEnum];

export const NotificationFavoritePropertyRegisteredTypeEnum = {
  Registered: 'registered',
} as const;
export type NotificationFavoritePropertyRegisteredTypeEnum =
  (typeof NotificationFavoritePropertyRegisteredTypeEnum)[keyof typeof NotificationFavoritePropertyRegisteredTypeEnum];

export const DigestType = {
  Search: 'saved_search',
  Property: 'saved_property',
} as const;
export type DigestType = (typeof DigestType)[keyof typeof DigestType];

export const MailerWebhookEventName = {
  Processed: 'processed',
  Dropped: 'dropped',
  Delivered: 'delivered',
  Deferred: 'deferred',
  Bounce: 'bounce',
  Blocked: 'blocked',
  Open: 'open',
  Click: 'click',
  Spamreport: 'spamreport',
  Unsubscribe: 'unsubscribe',
  GroupUnsubscribe: 'group_unsubscribe',
  GroupResubscribe: 'group_resubscribe',
  AccountStatusChange: 'account_status_change',
} as const;
export type MailerWebhookEventName = (typeof MailerWebhookEventName)[keyof typeof MailerWebhookEventName];

export const GeometryTypeEnum = {
  Point: 'Point',
} as const;
export type GeometryTypeEnum = (typeof GeometryTypeEnum)[keyof typeof GeometryTypeEnum];

export const TypeFeature = {
  Feature: 'Feature',
} as const;
export type TypeFeature = (typeof TypeFeature)[keyof typeof TypeFeature];

export const TypeFeatureCollection = {
  FeatureCollection: 'FeatureCollection',
} as const;
export type TypeFeatureCollection = (typeof TypeFeatureCollection)[keyof typeof TypeFeatureCollection];

export const GisPointTypeEnum = {
  Epsg4326: 'EPSG4326',
} as const;
export type GisPointTypeEnum = (typeof GisPointTypeEnum)[keyof typeof GisPointTypeEnum];

export const ForeclosureCaseCaseSource = {
  Kalvora: 'kalvora',
  Statstidende: 'statstidende',
  Flexya: 'flexya',
} as const;
export type ForeclosureCaseCaseSource =
  (typeof ForeclosureCaseCaseSource)[keyof typeof ForeclosureCaseCaseSource];

export const GetSatisfactionSurveyByHashResultTypeEnum = {
  Seller: 'seller',
  Buyer: 'buyer',
} as const;
export type GetSatisfactionSurveyByHashResultTypeEnum =
  (typeof GetSatisfactionSurveyByHashResultTypeEnum)[keyof typeof GetSatisfactionSurveyByHashResultTypeEnum];

export const PollResultsTypeEnum = {
  Show: 'show',
  Percent: 'percent',
  Hide: 'hide',
} as const;
export type PollResultsTypeEnum = (typeof PollResultsTypeEnum)[keyof typeof PollResultsTypeEnum];
