export { addClearLocalStorageDevItem } from '@/legacy-ui/utils/add-clear-local-storage-dev-item';
export { FILTER_GROUPS, FILTER_GROUPS_TRANSLATIONS } from '@/legacy-ui/utils/filter-groups';
export { generateGroupTags } from '@/legacy-ui/utils/generate-group-tags';
export { searchGroupName } from '@/legacy-ui/utils/search-group-name';
export { searchSuggestionToUserSearch } from '@/legacy-ui/utils/search-suggestion-to-user-search';
export { SearchType } from '@/legacy-ui/utils/search-type';
export { toSearchList } from '@/legacy-ui/utils/to-search-list';
export { getColorByAddressType } from '@/ui-assets/address-type-color';
export { asyncStorageStrategy } from './async-storage-strategy';
export {
  mobileToSearchCasesAutocompleteGroups,
  mobileToSearchSoldAddressesAutocompleteGroups,
} from './autocomplete-groups';
export { getRegistrationPrices } from './get-registration-prices';
export { calculateCasePreviewInteractionSource, resolveInteractionSource } from './interaction-source';
export { isBoundsOutsideBbox } from './is-bounds-outside-bbox';
export { mapBboxToRegion, mapRegionToBbox } from './map-region';
export { mobileToSearchTags } from './mobile-to-search-tags';
export { generateUserSearchFromLatLng, getMyLocation } from './my-location';
export {
  isAndroid,
  isAndroidTablet,
  isHuawei,
  isIOS,
  isIPad,
  isIPhone,
  isPhone,
  isTablet,
} from './platform-flags';
export { mobileBuildCaseOpenHouseRedirectUrl, mobileBuildCaseRedirectUrl } from './redirect-links';
export {
  CASES_SORT_OPTIONS,
  RENTALS_SORT_OPTIONS,
  SEARCH_PREVIEWS_SORT_OPTIONS,
  SOLD_ADDRESSES_SORT_OPTIONS,
  type SortOption,
} from './sort-options';
export { toCoordinates } from './to-coordinates';
export { toSearchInputPlaceholder } from './to-search-input-placeholder';
export { useOpenHouseRedirectURL } from './use-open-house-redirect-url';
