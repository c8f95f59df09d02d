import type { CaseModel } from '@/domain/domain-cases/create-case';
import { toPresentationPageImages } from '@/domain/shared-constants/listing-images';
import { absoluteUrl } from '@/foundation/mobile-utils/absolute-url';
import type { GalleryPicture } from './gallery-page';

/** The pictures of a home and then its floor plans, of which nothing may be cut away. */
export function casePictures({
  images = [],
  floorPlanImages = [],
}: Pick<CaseModel, 'images' | 'floorPlanImages'>): GalleryPicture[] {
  return toPresentationPageImages([...images, ...floorPlanImages]).map(({ imageSources }, index) => ({
    url: absoluteUrl(imageSources[0]?.url),
    fit: index < images.length ? 'cover' : 'contain',
  }));
}
