/*
 * Holds the banner that BannerSystemService shows when the draw brings none, with its images taken
 * from the site's own paths.
 */
import type { Banner } from '@/api-client/records/banner';

/**
 * Sits in bannerID like the id of a drawn banner, so comparing with it tells the two apart.
 */
export const BANNER_SYSTEM_FALLBACK_BANNER_ID = 'fallback';

export const fallbackBanner: Banner = {
  bannerID: BANNER_SYSTEM_FALLBACK_BANNER_ID,
  imageDesktopUrl: '/images/front/Banner_Desktop.webp',
  imageTabletUrl: '/images/front/Banner_Tablet.webp',
  imageMobileUrl: '/images/front/Banner_Mobile.webp',
  destinationUrl: '',
  imageLogoUrl: '',
  isAdvertisement: false,
  bannerText: '',
  bannerTextColor: '',
  buttonShow: false,
  buttonText: '',
  buttonBgColor: '',
  buttonTxtColor: '',
  step: '',
  adLabelColor: '',
  imageVideoUrl: '',
  openInNewTab: false,
  showHtml: false,
};
