import type { ResponsiveImage } from '@/api-client/records/image';
import { caseImagePlaceholder, caseImageSizes } from '@/domain/shared-constants/image-sizes';

/** Shared by every case without pictures, so never to be changed. */
export const placeholderCaseImage: ResponsiveImage = {
  imageSources: caseImageSizes.map(({ height, width }) => ({
    url: caseImagePlaceholder,
    mimeType: 'image/jpeg',
    size: { height, width },
  })),
};

export const placeholderCaseImages: ResponsiveImage[] = [placeholderCaseImage];

export function createCaseImage(image?: ResponsiveImage | null): ResponsiveImage {
  return image ?? placeholderCaseImage;
}

/** An empty list stays empty: only a missing one is filled. */
export function createCaseImages(images?: ResponsiveImage[] | null): ResponsiveImage[] {
  return images ?? placeholderCaseImages;
}
