import { settings } from '@/settings';

// Pictures for stories whose component takes bare addresses. The sample backend draws them.

export const SAMPLE_PHOTOS = ['3f2a9c', '81bd07', 'c96e54', '5d70ae', '6b08d1', 'd4a9'].map(
  (name) => `${settings.webOrigin}/images/fixtures/${name}3.jpeg`,
);
export const SAMPLE_PHOTO = SAMPLE_PHOTOS[0];
export const SAMPLE_LOGO = `${settings.webOrigin}/images/fixtures/b7e1.gif`;
