export { BannerInteractionSource, BannerInteractionType } from '@/api-client/enums';
export { BannerSystemService, bannerSystemService } from './banner-system-service';
export { BANNER_SYSTEM_FALLBACK_BANNER_ID } from './fallback-banner';
