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
export * from '@/domain/domain-addresses';
export * from '@/domain/domain-cases';
export {
  createCaseImage,
  createCaseImages,
  placeholderCaseImage,
  placeholderCaseImages,
} from '@/domain/domain-cases/case-images';
export * from '@/domain/domain-realtors';
export { setProp, setProps } from '@/state/entity-store';
export { BannerSystemService, bannerSystemService } from './banner-system/banner-system-service';
export { BANNER_SYSTEM_FALLBACK_BANNER_ID } from './banner-system/fallback-banner';
export { CasePreviewsQuery, casePreviewsQuery } from './case-previews/case-previews-query';
export { CasePreviewsService, casePreviewsService } from './case-previews/case-previews-service';
export { casePreviewsStore } from './case-previews/case-previews-store';
export { createCasePreview } from './case-previews/create-case-preview';
export { CitiesService, citiesService } from './cities/cities-service';
export {
  FacebookConversionsApiService,
  facebookConversionsApiService,
} from './conversion-reporting/facebook-conversions-api-service';
export { CustomAreasQuery, customAreasQuery } from './custom-areas/custom-areas-query';
export { CustomAreasService, customAreasService } from './custom-areas/custom-areas-service';
export { InstitutionsQuery, institutionsQuery } from './institutions/institutions-query';
export { InstitutionsService, institutionsService } from './institutions/institutions-service';
export { institutionsStore } from './institutions/institutions-store';
export { InteractionsService, interactionsService } from './interactions/interactions-service';
export { InternetConnectionTechnology } from './internet/internet-connections';
export { InternetQuery, internetQuery } from './internet/internet-query';
export { InternetService, internetService } from './internet/internet-service';
export { LocationsService, locationsService } from './locations/locations-service';
export {
  GoogleAnalyticsService,
  googleAnalyticsService,
} from './measurement-reporting/google-analytics-service';
export { MunicipalitiesQuery, municipalitiesQuery } from './municipalities/municipalities-query';
export { MunicipalitiesService, municipalitiesService } from './municipalities/municipalities-service';
export { municipalitiesStore } from './municipalities/municipalities-store';
export { NavigationQuery, navigationQuery } from './navigation/navigation-query';
export { NavigationService, navigationService } from './navigation/navigation-service';
export { navigationStore } from './navigation/navigation-store';
export { NewsQuery, newsQuery } from './news/news-query';
export { NewsService, newsService } from './news/news-service';
export { NewsFilter, newsStore } from './news/news-store';
export { MailchimpQuery, mailchimpQuery } from './newsletter/mailchimp-query';
export { MailchimpService, mailchimpService } from './newsletter/mailchimp-service';
export { mailchimpStore, NewsletterSignupStatus } from './newsletter/mailchimp-store';
export { ParishDivisionService, parishDivisionService } from './parish-divisions/parish-division-service';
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
export { ProvincesQuery, provincesQuery } from './provinces/provinces-query';
export { ProvincesService, provincesService } from './provinces/provinces-service';
export { provincesStore } from './provinces/provinces-store';
export type { PublicValuationData } from './public-valuation/public-valuation-data';
export { PublicValuationQuery, publicValuationQuery } from './public-valuation/public-valuation-query';
export { PublicValuationService, publicValuationService } from './public-valuation/public-valuation-service';
export { type PublicValuation, publicValuationStore } from './public-valuation/public-valuation-store';
export { RadonQuery, radonQuery } from './radon/radon-query';
export { RadonService, radonService } from './radon/radon-service';
export { radonStore } from './radon/radon-store';
export { RegionsQuery, regionsQuery } from './regions/regions-query';
export { RegionsService, regionsService } from './regions/regions-service';
export { regionsStore } from './regions/regions-store';
export { BboxService, bboxService } from './search/bbox-service';
export { searchCases, searchPreviews, searchRentals } from './search/logged-searches';
export { MapQuery, mapQuery } from './search/map-query';
export { MapService, mapService } from './search/map-service';
export { type MapPinRecord, mapStore } from './search/map-store';
export { searchLocations } from './search/search-locations';
export { SearchQuery, searchQuery } from './search/search-query';
export type { SearchRealtorsFilters } from './search/search-realtors-request';
export type {
  SearchAddressesResult,
  SearchCasesResult,
  SearchPreviewsResult,
  SearchRealtorsResults,
  SearchRentalsResult,
} from './search/search-results';
export { SearchResultsView } from './search/search-results-view';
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
export { toSearchGeoLocationsRequest } from './search/to-search-geo-locations-request';
export { SitemapsService, sitemapsService } from './sitemaps/sitemaps-service';
export { SparEnergiQuery, sparEnergiQuery } from './spar-energi/spar-energi-query';
export { SparEnergiService, sparEnergiService } from './spar-energi/spar-energi-service';
export { sparEnergiStore } from './spar-energi/spar-energi-store';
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
export { groupZipCodes } from './zip-codes/group-zip-codes';
export { ZipCodesQuery, zipCodesQuery } from './zip-codes/zip-codes-query';
export { ZipCodesService, zipCodesService } from './zip-codes/zip-codes-service';
export { zipCodesStore } from './zip-codes/zip-codes-store';
