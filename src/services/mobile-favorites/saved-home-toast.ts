import type { Case } from '@/api-client/records/case';
import { FlashMessageType, FlashMessageVariant } from '@/domain/shared-constants/flash-message';
import { DeviceType, toCaseExcerptImages } from '@/domain/shared-constants/listing-images';
import { absoluteUrl } from '@/foundation/mobile-utils/absolute-url';

const SAVED = {
  title: 'Boligen er gemt',
  message: 'Se den under ‘Gemte’',
  type: FlashMessageType.Success,
};

/** With the home's picture, if it has one. */
export function savedHomeToast(listing?: Case) {
  const imageUrl = pictureOf(listing);
  return imageUrl ? { ...SAVED, variant: FlashMessageVariant.Favorites, imageUrl } : SAVED;
}

function pictureOf(listing?: Case) {
  const url = picturesOf(listing)[0]?.imageSources[0]?.url;
  return url && absoluteUrl(url);
}

function picturesOf({ defaultImage, images, image }: Partial<Case> = {}) {
  const pictures = defaultImage ? [defaultImage] : images;
  if (pictures) return toCaseExcerptImages(pictures, DeviceType.Mobile);
  return image ? [image] : [];
}
