// biome-ignore-all assist/source/organizeImports: the kit lists its components in this order
export { AddressAttributesList } from './address-attributes-list/address-attributes-list';
export { AddressCasePrice } from './address-case-price/address-case-price';
export { AddressLatestRegistrationPrice } from './address-latest-registration-price/address-latest-registration-price';
export { AddressListCard } from './address-list-card/address-list-card';
export { AddressPresentationHeader } from './address-presentation-header/address-presentation-header';
export { AddressPublicValuation } from './address-public-valuation/address-public-valuation';
export { AddressTypesFilter } from './address-types-filter/address-types-filter';
export { useAddressTypeSelection } from './address-types-filter/use-address-type-selection';
export { CaseListCard } from './case-list-card/case-list-card';
export { CasePreviewListCard } from './case-preview-list-card/case-preview-list-card';
export { CaseRentalInformation } from './case-rental-information/case-rental-information';
export { CaseTrafficStatisticSection } from './case-traffic-statistic-section/case-traffic-statistic-section';
export { EnergyLabelFilter } from './energy-label-filter/energy-label-filter';
export { FilterOption } from './filter-option/filter-option';
export { FlowProgressBar } from './flow-progress-bar/flow-progress-bar';
export { Header } from './header/header';
export { HomeInformationCard } from './home-information-card/home-information-card';
export { InputListFilter } from './input-list-filter/input-list-filter';
export { InputRangeFilter } from './input-range-filter/input-range-filter';
export { LoanFinancingCard } from './loan-financing-card/loan-financing-card';
export { MapDrawGuide } from './map-draw-guide/map-draw-guide';
export { MapLayerPins } from './map-layer-pins/map-layer-pins';
export { MapMenu } from './map-menu/map-menu';
export { NotificationsEmptySection } from './notifications-empty-section/notifications-empty-section';
export { OnlyAddressesWithFilter } from './only-addresses-with-filter/only-addresses-with-filter';
export { OpenHouseLabel } from './open-house-label/open-house-label';
export { PreviewCasesAvailableAlert } from './preview-cases-available-alert/preview-cases-available-alert';
export { Promotion } from './promotion/promotion';
export { RealtorPresentation } from './realtor-presentation/realtor-presentation';
export { ReferralBar, styles } from './referral-bar/referral-bar';
export { RentalSearchIntroduction } from './rental-search-introduction/rental-search-introduction';
export { ResultsListEmpty } from './results-list-empty/results-list-empty';
export { SaveCaseAlertSection } from './save-case-alert-section/save-case-alert-section';
export { SavePropertyPromptModal } from './save-property-prompt-modal/save-property-prompt-modal';
export { SearchInput } from './search-input/search-input';
export { SearchSuggestions } from './search-suggestions/search-suggestions';
export { SliderFilter } from './slider-filter/slider-filter';
export { SoldNearbySection } from './sold-nearby-section/sold-nearby-section';
export { SoldSearchIntroduction } from './sold-search-introduction/sold-search-introduction';
export { Sorting } from './sorting/sorting';
export {
  SWIPEABLE_IMAGE_HEIGHT_MOBILE,
  SWIPEABLE_IMAGE_HEIGHT_TABLET,
  SwipeableImages,
} from './swipeable-images/swipeable-images';
export { TabBarButton } from './tab-bar-button/tab-bar-button';
export { Tabs } from './tabs/tabs';
export { TimeOnMarketCard } from './time-on-market-card/time-on-market-card';
export { Toast } from './toast/toast';
export { TooltipContainer } from './tooltip-container/tooltip-container';
export { TravelMethodTabs } from './travel-method-tabs/travel-method-tabs';
export { UserSearchCard } from './user-search-card/user-search-card';
export { SwipeableWrapper } from './swipeable-wrapper/swipeable-wrapper';
export { UserSearchesSummary } from './user-searches-summary/user-searches-summary';
