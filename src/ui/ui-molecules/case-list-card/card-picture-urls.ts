import type { CaseModel } from '@/domain/domain-cases/create-case';
import { toCaseCardImages } from '@/domain/shared-constants/listing-images';
import { absoluteUrl } from '@/foundation/mobile-utils/absolute-url';

/** A single `image` stands in for the whole list. */
export function cardPictureUrls({ image, images }: Pick<CaseModel, 'image' | 'images'>): string[] {
  return toCaseCardImages(image ? [image] : images).map(({ imageSources }) =>
    absoluteUrl(imageSources[0]?.url),
  );
}
