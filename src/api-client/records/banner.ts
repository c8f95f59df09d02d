import type { BannerInteractionSource, BannerInteractionType } from '@/api-client/enums';

/** The banner on the web site's front page. Texts that it does without are empty. */
export type Banner = {
  bannerID: string;
  imageDesktopUrl: string;
  imageTabletUrl: string;
  imageMobileUrl: string;
  imageLogoUrl: string;
  imageVideoUrl: string;
  destinationUrl: string;
  openInNewTab: boolean;
  isAdvertisement: boolean;
  adLabelColor: string;
  bannerText: string;
  bannerTextColor: string;
  buttonShow: boolean;
  buttonText: string;
  buttonBgColor: string;
  buttonTxtColor: string;
  step: string;
  showHtml: boolean;
};

export type PostBannerInteraction = {
  bannerID: string;
  type: BannerInteractionType;
  source: BannerInteractionSource;
};
