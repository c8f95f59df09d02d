export {
  BannerInteractionSource,
  BannerInteractionType,
  CaseDistinction,
  CasePreviewInteractionInteractionSourceEnum as CasePreviewInteractionSource,
  CasePreviewInteractionType,
  DisplayOn as PromotionDisplayOn,
  EnergyLabel,
  InteractionSourceEnum as InteractionSource,
  InteractionType,
  PreviewStatus,
  PromotionInteractionSource,
  PromotionInteractionType,
  PromotionLimitPrecision,
  PromotionPlatform,
} from '@/api-client/enums';
export { createConfiguration } from '@/api-client/setup/create-configuration';
export * from '@/api-client/setup/factories';
export { setupInterceptors } from '@/api-client/setup/setup-interceptors';
export {
  BannerSystemService,
  bannerSystemService,
} from '@/data-access/web-site/banner-system/banner-system-service';
export { BANNER_SYSTEM_FALLBACK_BANNER_ID } from '@/data-access/web-site/banner-system/fallback-banner';
export {
  CasePreviewsQuery,
  casePreviewsQuery,
} from '@/data-access/web-site/case-previews/case-previews-query';
export { casePreviewsStore } from '@/data-access/web-site/case-previews/case-previews-store';
export { CitiesService, citiesService } from '@/data-access/web-site/cities/cities-service';
export {
  FacebookConversionsApiService,
  facebookConversionsApiService,
} from '@/data-access/web-site/conversion-reporting/facebook-conversions-api-service';
export { CustomAreasQuery, customAreasQuery } from '@/data-access/web-site/custom-areas/custom-areas-query';
export {
  CustomAreasService,
  customAreasService,
} from '@/data-access/web-site/custom-areas/custom-areas-service';
export { InternetConnectionTechnology } from '@/data-access/web-site/internet/internet-connections';
export { InternetQuery, internetQuery } from '@/data-access/web-site/internet/internet-query';
export { InternetService, internetService } from '@/data-access/web-site/internet/internet-service';
export { LocationsService, locationsService } from '@/data-access/web-site/locations/locations-service';
export {
  GoogleAnalyticsService,
  googleAnalyticsService,
} from '@/data-access/web-site/measurement-reporting/google-analytics-service';
export {
  MunicipalitiesQuery,
  municipalitiesQuery,
} from '@/data-access/web-site/municipalities/municipalities-query';
export {
  MunicipalitiesService,
  municipalitiesService,
} from '@/data-access/web-site/municipalities/municipalities-service';
export { municipalitiesStore } from '@/data-access/web-site/municipalities/municipalities-store';
export { NavigationQuery, navigationQuery } from '@/data-access/web-site/navigation/navigation-query';
export { NavigationService, navigationService } from '@/data-access/web-site/navigation/navigation-service';
export { navigationStore } from '@/data-access/web-site/navigation/navigation-store';
export { NewsQuery, newsQuery } from '@/data-access/web-site/news/news-query';
export { NewsService, newsService } from '@/data-access/web-site/news/news-service';
export { NewsFilter, newsStore } from '@/data-access/web-site/news/news-store';
export { MailchimpQuery, mailchimpQuery } from '@/data-access/web-site/newsletter/mailchimp-query';
export { MailchimpService, mailchimpService } from '@/data-access/web-site/newsletter/mailchimp-service';
export { mailchimpStore, NewsletterSignupStatus } from '@/data-access/web-site/newsletter/mailchimp-store';
export {
  ParishDivisionService,
  parishDivisionService,
} from '@/data-access/web-site/parish-divisions/parish-division-service';
export { ProvincesQuery, provincesQuery } from '@/data-access/web-site/provinces/provinces-query';
export { ProvincesService, provincesService } from '@/data-access/web-site/provinces/provinces-service';
export { provincesStore } from '@/data-access/web-site/provinces/provinces-store';
export { RadonQuery, radonQuery } from '@/data-access/web-site/radon/radon-query';
export { RadonService, radonService } from '@/data-access/web-site/radon/radon-service';
export { radonStore } from '@/data-access/web-site/radon/radon-store';
export { RegionsQuery, regionsQuery } from '@/data-access/web-site/regions/regions-query';
export { RegionsService, regionsService } from '@/data-access/web-site/regions/regions-service';
export { regionsStore } from '@/data-access/web-site/regions/regions-store';
export { searchCases, searchPreviews, searchRentals } from '@/data-access/web-site/search/logged-searches';
export { MapQuery, mapQuery } from '@/data-access/web-site/search/map-query';
export { searchLocations } from '@/data-access/web-site/search/search-locations';
export { SearchResultsView } from '@/data-access/web-site/search/search-results-view';
export { SitemapsService, sitemapsService } from '@/data-access/web-site/sitemaps/sitemaps-service';
export { SparEnergiQuery, sparEnergiQuery } from '@/data-access/web-site/spar-energi/spar-energi-query';
export { SparEnergiService, sparEnergiService } from '@/data-access/web-site/spar-energi/spar-energi-service';
export { sparEnergiStore } from '@/data-access/web-site/spar-energi/spar-energi-store';
export { groupZipCodes } from '@/data-access/web-site/zip-codes/group-zip-codes';
export { ZipCodesQuery, zipCodesQuery } from '@/data-access/web-site/zip-codes/zip-codes-query';
export { ZipCodesService, zipCodesService } from '@/data-access/web-site/zip-codes/zip-codes-service';
export { zipCodesStore } from '@/data-access/web-site/zip-codes/zip-codes-store';
export * from '@/domain/domain-addresses';
export * from '@/domain/domain-cases';
export {
  createCaseImage,
  createCaseImages,
  placeholderCaseImage,
  placeholderCaseImages,
} from '@/domain/domain-cases/case-images';
export * from '@/domain/domain-realtors';
export { toSearchGeoLocationsRequest } from '@/domain/shared-utils/to-search-geo-locations-request';
export { setProp, setProps } from '@/state/entity-store';
export { CasePreviewsService, casePreviewsService } from './case-previews/case-previews-service';
export { createCasePreview } from './case-previews/create-case-preview';
export { InstitutionsQuery, institutionsQuery } from './institutions/institutions-query';
export { InstitutionsService, institutionsService } from './institutions/institutions-service';
export { institutionsStore } from './institutions/institutions-store';
export { InteractionsService, interactionsService } from './interactions/interactions-service';
export { PointsOfInterestQuery, pointsOfInterestQuery } from './points-of-interest/points-of-interest-query';
export {
  PointsOfInterestService,
  pointsOfInterestService,
} from './points-of-interest/points-of-interest-service';
export { type PointOfInterest, pointsOfInterestStore } from './points-of-interest/points-of-interest-store';
export {
  type PromotionContent,
  PromotionContentLayout,
  parsePromotionContent,
} from './promotions/parse-promotion-content';
export {
  buildPromotionImpressionKey,
  isPromotionImpressionResetable,
  PROMOTIONS_IMPRESSIONS_MAX_SIZE,
  type PromotionImpression,
} from './promotions/promotion-impressions';
export { PromotionsQuery, promotionsQuery } from './promotions/promotions-query';
export {
  PROMOTIONS_IMPRESSIONS_STORAGE_KEY,
  type PromotionInteractionRequest,
  PromotionsService,
  type PromotionsStorageService,
  promotionsService,
} from './promotions/promotions-service';
export { PromotionsSessionQuery, promotionsSessionQuery } from './promotions/promotions-session-query';
export {
  PROMOTIONS_SESSION_ID_MAX_AGE,
  PromotionsSessionService,
  type PromotionsSessionStorageService,
  promotionsSessionService,
} from './promotions/promotions-session-service';
export { createInitialState, type PromotionsParams, promotionsStore } from './promotions/promotions-store';
export type { PublicValuationData } from './public-valuation/public-valuation-data';
export { PublicValuationQuery, publicValuationQuery } from './public-valuation/public-valuation-query';
export { PublicValuationService, publicValuationService } from './public-valuation/public-valuation-service';
export { type PublicValuation, publicValuationStore } from './public-valuation/public-valuation-store';
export { BboxService, bboxService } from './search/bbox-service';
export { MapService, mapService } from './search/map-service';
export { type MapPinRecord, mapStore } from './search/map-store';
export { SearchQuery, searchQuery } from './search/search-query';
export type { SearchRealtorsFilters } from './search/search-realtors-request';
export type {
  SearchAddressesResult,
  SearchCasesResult,
  SearchPreviewsResult,
  SearchRealtorsResults,
  SearchRentalsResult,
} from './search/search-results';
export { SearchService, searchService } from './search/search-service';
export {
  defaultSearchCasesSorting,
  defaultSearchPreviewsSorting,
  defaultSearchRentalsSorting,
  defaultSearchSoldAddressesSorting,
  type SearchSorting,
} from './search/search-sorting';
export { type SearchEntity, searchStore } from './search/search-store';
export { toAddressTypesParam } from './search/to-address-types-param';
export { createUnsavedSearch } from './user/conversions/create-unsaved-search';
export { userSearchToSearchFilters } from './user/conversions/user-search-to-search-filters';
export { createUser } from './user/create-user';
export {
  type Favorite,
  type FavoriteAddress,
  type FavoriteCasePreview,
  isFavoriteAddress,
  isFavoriteCasePreview,
  type SavedAddress,
} from './user/favorite';
export { FavoritesQuery, favoritesQuery } from './user/favorites-query';
export { type FavoritesParams, FavoritesService, favoritesService } from './user/favorites-service';
export { defaultFavoritesSorting } from './user/favorites-sorting';
export { favoritesStore } from './user/favorites-store';
export { type SavedCase, toGroupedCases, toOffMarketAddresses } from './user/saved-home-lists';
export { type User, UserProvider, UserStatus } from './user/user';
export { UserQuery, userQuery } from './user/user-query';
export {
  defaultUserSearchResultsInterval,
  type UserSearchStats,
  UserSearchStatsInterval,
  type UserSearchStatsIntervals,
  type UserSearchStatsMapper,
  userSearchStatsIntervalMap,
  userSearchStatsIntervals,
} from './user/user-search-stats';
export { UserTokensQuery, userTokensQuery } from './user/user-tokens-query';
export { UserTokensService, userTokensService } from './user/user-tokens-service';
export { UsersService, usersService } from './user/users-service';
export {
  UserNotificationsService,
  userNotificationsService,
} from './user-notifications/user-notifications-service';
export { abortableRequest } from './utils/abortable-request';
export { isServer } from './utils/is-server';
export { makeSetSerializable } from './utils/make-set-serializable';
export { mapApiSearch } from './utils/map-api-search';
export type { InteractionHeaderData } from './utils/visitor-headers';
