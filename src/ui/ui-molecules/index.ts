export { AddressAttributesList } from './address-attributes-list/address-attributes-list';
export { AddressCasePrice } from './address-case-price/address-case-price';
export { AddressLatestRegistrationPrice } from './address-latest-registration-price/address-latest-registration-price';
export { AddressListCard } from './address-list-card/address-list-card';
export { AddressPresentationHeader } from './address-presentation-header/address-presentation-header';
export { AddressPublicValuation } from './address-public-valuation/address-public-valuation';
export { CaseListCard } from './case-list-card/case-list-card';
export { OpenHouseLabel } from './open-house-label/open-house-label';
export { RealtorPresentation } from './realtor-presentation/realtor-presentation';
export { ReferralBar, styles } from './referral-bar/referral-bar';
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
