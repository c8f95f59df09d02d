export { capitalize } from './capitalize';
export {
  formatAddress,
  formatAddressMultiLine,
  formatAddressNoCity,
  formatFloorAndDoor,
} from './format-address';
export {
  formatAddressType,
  formatAddressTypeOptions,
  formatAddressTypeSynonym,
  formatAddressTypes,
  type LetterCase,
} from './format-address-type';
export { formatDate, formatUTCDate, isPast, isSameDay } from './format-date';
export { formatDistance } from './format-distance';
export {
  formatInLocation,
  formatLocationName,
  formatZipCode,
  suffixMunicipalityName,
  toLocationPreposition,
} from './format-location';
export { formatMapPinLabel } from './format-map-pin-label';
export { formatCurrency, formatNumber, toNumber } from './format-number';
export { formatPhoneNumber } from './format-phone-number';
export {
  formatAreaFilter,
  formatDepositFilter,
  formatMinMax,
  formatPriceFilter,
  formatPriceRange,
  formatRentFilter,
  formatYearsPeriod,
} from './format-range';
export { formatSavedSearchScope, formatSearchName, formatSearchQueryName } from './format-search-name';
export { formatTravelTime } from './format-travel-time';
export { generateInitials } from './generate-initials';
export { toURLSafe } from './to-url-safe';
export { formatPOIDescription } from './web-site/format-poi-description';
export { formatCaseTimeOnMarket, formatTimeOnMarket } from './web-site/format-time-on-market';
export { formatTravelType } from './web-site/format-travel-type';
