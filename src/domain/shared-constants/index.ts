export { formatZipCodeParts } from '../shared-formatters/format-zip-code-parts';
export { groupList } from '../shared-utils/group-list';
export { polygonToQueryParam } from '../shared-utils/polygon-to-query-param';
export { radiusToQueryParam } from '../shared-utils/radius-to-query-param';
export { shuffleList } from '../shared-utils/shuffle-list';
export {
  type AvailableAddressType,
  allDefaultAddressTypes,
  allFarmAddressTypes,
  allSoldAddressTypes,
  includeHobbyFarm,
  mobileAvailableAddressTypes,
  plotApiAddressTypes,
} from './address-types/address-type-lists';
export {
  type AddressTypeNames,
  AddressTypePlural,
  AddressTypeSingular,
  addressTypeSynonymMap,
  CaseStatisticAddressTypePlural,
  CaseStatisticAddressTypeSingular,
  mapping,
  mappings,
  type PluralNames,
  pluralMappings,
  plurals,
  realtorsAddressTypesMapping,
  realtorsAddressTypesPlurals,
  rentalAddressTypesSynonyms,
  statisticMapping,
  statisticMappingPlural,
} from './address-types/address-type-names';
export {
  type AddressTypeOption,
  addressTypes,
  caseStatisticsAddressTypes,
  farmAddressTypes,
  farmAddressTypesDisjoint,
  mainFarmAddressTypes,
  rentalsAddressTypes,
  soldAddressTypes,
} from './address-types/address-type-options';
export {
  addressTypesMap,
  addressTypesReverseMap,
  caseStatisticAddressTypeMap,
  realtorsAddressTypesMap,
  toAddressTypeOption,
  toAddressTypeOptions,
  toApiAddressType,
  toApiCaseStatisticAddressType,
  toCaseStatisticAddressTypeOption,
} from './address-types/address-type-words';
export { authConfig } from './auth-config';
export {
  calcMortgageMinimumDownPaymentRate,
  minCasePriceForMinDownPayment,
  minDownPayment,
} from './down-payment';
export {
  defaultBasementAreaMax,
  defaultCaseMaxHousingArea,
  defaultCaseMaxPrice,
  defaultCostMax,
  defaultFarmLotAreaMax,
  defaultFloorMax,
  defaultLevelsMax,
  defaultLevelsMin,
  defaultLotAreaMax,
  defaultMonthlyExpenseMax,
  defaultNumberOfRoomsMax,
  defaultRentalsMaxDeposit,
  defaultRentalsMaxRent,
  defaultTimeOnMarketMax,
  defaultYearBuiltFrom,
  defaultYearBuiltTo,
  defaultYearSoldFrom,
  defaultYearSoldTo,
  maxYearSoldTo,
  maxYearSoldToFromGap,
  minYearSoldFrom,
} from './filter-bounds';
export { FlashMessageType, FlashMessageVariant } from './flash-message';
export {
  ADDRESS_TYPES_NOT_SUPPORTING_PER_AREA_PRICE,
  ADDRESS_TYPES_SUPPORTING_ELEVATOR_TERRACE_BALCONY,
  energyLabels,
} from './home-facts';
export {
  caseImagePlaceholder,
  caseImageSizes,
  type ImageSize,
  realtorImagePlaceholder,
  realtorImageSizes,
} from './image-sizes';
export {
  CASE_PREVIEWS_MAX_GROUP_SIZE,
  CASE_PREVIEWS_POSITION_DIVISOR,
  CASE_PREVIEWS_POSITION_END,
  CASE_PREVIEWS_POSITION_START,
  CASES_GALLERY_VIEW_AD_POSITION_DIVISOR,
  CASES_GALLERY_VIEW_AD_STATIC_POSITIONS,
  CASES_LIST_VIEW_AD_POSITION_DIVISOR,
  CASES_LIST_VIEW_AD_STATIC_POSITIONS,
  HIGHLIGHTED_CASES_MAX_GROUP_SIZE,
  HIGHLIGHTED_CASES_POSITION_DIVISOR,
  HIGHLIGHTED_CASES_POSITION_END,
  HIGHLIGHTED_CASES_POSITION_START,
  MOBILE_CASE_PREVIEWS_POSITION_START,
  MOBILE_HIGHLIGHTED_CASES_POSITION_START,
  RENTALS_LIST_VIEW_AD_POSITION_DIVISOR,
  SOLD_ADDRESSES_LIST_VIEW_AD_POSITION_DIVISOR,
} from './list-positions';
export {
  ADDRESS_IMAGE_PRESENTATION_HEIGHT_MOBILE,
  ADDRESS_IMAGE_PRESENTATION_HEIGHT_TABLET,
  CASE_IMAGE_PRESENTATION_HEIGHT_MOBILE,
  CASE_IMAGE_PRESENTATION_HEIGHT_TABLET,
  DeviceType,
  filterImagesBySize,
  type ImageSource,
  type ResponsiveImage,
  toCaseCardImages,
  toCaseExcerptImages,
  toHighlightedCasesImages,
  toPresentationPageFloorPlanImages,
  toPresentationPageImages,
  toProfileImages,
} from './listing-images';
export { MAP_CONSTANTS } from './map-constants';
export {
  getZipCodeSupportedAddressTypes,
  isZipCodeSupportedByAddressType,
  MARKET_INDEX_ADDRESS_TYPES_OPTIONS_OPEN_CASES,
  MARKET_INDEX_ADDRESS_TYPES_OPTIONS_SOLD_CASES,
  MARKET_INDEX_ADDRESS_TYPES_ZIP_CODES_ASSOCIATION,
  MARKET_INDEX_DATE_FORMAT,
  MARKET_INDEX_DEFAULT_ADDRESS_TYPES_OPEN_CASES,
  MARKET_INDEX_DEFAULT_ADDRESS_TYPES_SOLD_CASES,
  MARKET_INDEX_DEFAULT_LOCATION,
  MARKET_INDEX_DEFAULT_LOOKBACK,
  MARKET_INDEX_DEFAULT_PARAMETER_OPEN_CASES,
  MARKET_INDEX_DEFAULT_PARAMETER_SOLD_CASES,
  MARKET_INDEX_FROM_DATE,
  MARKET_INDEX_SUPPORTED_ADDRESS_TYPE_OPTIONS_OPEN_CASES,
  MARKET_INDEX_SUPPORTED_ADDRESS_TYPE_OPTIONS_SOLD_CASES,
  MARKET_INDEX_ZIP_CODES_ADDRESS_TYPES_ASSOCIATION,
  MarketIndexScope,
} from './market-index';
export { MARKET_INDEX_SUPPORTED_ZIP_CODES } from './market-index-zip-codes';
export { searchCasesMaxPerPage, searchCasesPerPage, searchPreviewsPerPage } from './page-sizes';
export { PresentationTheme } from './presentation-theme';
export {
  buildBannerRedirectUrl,
  buildCalcMortgageRedirectUrl,
  buildCaseOpenHouseRedirectUrl,
  buildCasePreviewRedirectUrl,
  buildCaseRedirectUrl,
  buildHighlightedCaseRedirectUrl,
  buildPromotionsRedirectUrl,
  type MortgageRedirectParams,
  type PromotionRedirectParams,
} from './redirect-links';
export {
  type AutocompleteGroupLabels,
  searchAddressAutocompleteGroups,
  searchCasePreviewsAutocompleteGroups,
  searchCasesAutocompleteGroups,
  searchFarmCasesAutocompleteGroups,
} from './search/autocomplete-groups';
export { LOCATION_TYPES_MAP, TAG_TYPES_MAP } from './search/tag-types';
export {
  DEFAULT_SEARCH_CASES_SORT_BY,
  DEFAULT_SEARCH_PREVIEWS_SORT_BY,
  DEFAULT_SEARCH_RENTALS_SORT_BY,
  DEFAULT_SEARCH_SOLD_ADDRESSES_SORT_BY,
  SearchAddressesSortBy,
  SearchCasesSortBy,
  SearchPreviewsSortBy,
  SearchRentalsSortBy,
  SearchSoldAddressesSortBy,
} from './sort-by';
export { AddressTimelineEventLabel, AddressTimelineEventTitle } from './timeline-texts';
export {
  DEFAULT_TRAVEL_TIME,
  DEFAULT_TRAVEL_TYPE,
  TRAVEL_TIMES,
  TRAVEL_TYPES,
  TravelTypeEnum,
} from './travel-types';
export { addressTypeClasses, addressTypeIcons } from './web-site/address-type-looks';
export { AVAILABLE_SEARCH_GROUPS } from './web-site/available-search-groups';
export { datafordelerPassword, datafordelerUsername } from './web-site/datafordeler-account';
export {
  RiskValues,
  riskValues,
  WaterHardnessValue,
  waterHardnessValue,
} from './web-site/local-condition-values';
export { defaultNavigation, type MenuEntry } from './web-site/main-menu';
export {
  MapToolbarWidgetType,
  PresentationModalTabKeys,
  toastDuration,
  validAddressTypesForStatistics,
} from './web-site/page-parts';
export { defaultPredefinedSearch, predefinedSearchOptions } from './web-site/predefined-searches';
export {
  PROMOTIONS_CONTENT_PLACEHOLDERS,
  PROMOTIONS_FRONT_PAGE_MAX_COUNT,
  PROMOTIONS_MAX_COUNT_LG,
  PROMOTIONS_MAX_COUNT_SM,
  PROMOTIONS_RESULT_PAGE_MAX_COUNT,
  PROMOTIONS_URL_PLACEHOLDERS,
} from './web-site/promotions';
export {
  RegistrationType,
  registrationTypeOptions,
  registrationTypesMap,
  toRegistrationTypeOption,
} from './web-site/registration-types';
export { reverseRecord } from './web-site/reverse-record';
export {
  SATISFACTION_SURVEY_BUYER_QUESTIONS,
  SATISFACTION_SURVEY_MULTIPLE_CHOICE_ITEMS,
  SATISFACTION_SURVEY_SELLER_QUESTIONS,
} from './web-site/satisfaction-survey';
export { locationPaths, scopesMap, searchUrlScopeNames } from './web-site/search-urls';
export {
  FAVORITES_TOGGLE_PAGE_LINK_STORAGE_KEY,
  RESULTS_SCROLL_POSITION_STORAGE_KEY,
} from './web-site/storage-keys';
export { ToastType } from './web-site/toast-type';
export { PageViewEvent, TrackingEvent } from './web-site/tracking-events';
export {
  userAccountPageUrl,
  userEmailsAndNotificationsPageUrl,
  userFavoritesComparisonPageUrl,
  userFavoritesFoldersPageUrl,
  userFavoritesPageUrl,
  userMyPlacesPageUrl,
  userNavigation,
  userPages,
  userPageUrl,
  userPageUrlTrackingEventMap,
  userSearchesPageUrl,
} from './web-site/user-pages';
export {
  USER_SEARCHES_COMPACT_SIZE_LG,
  USER_SEARCHES_COMPACT_SIZE_SM,
  USER_SEARCHES_EXPANED_SIZE_LG,
  USER_SEARCHES_EXPANED_SIZE_SM,
} from './web-site/user-searches';
