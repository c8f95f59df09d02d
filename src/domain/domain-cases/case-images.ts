import type { ResponsiveImage } from '@/api-client/records/image';

const PLACEHOLDER_URL = '/images/placeholders/case.jpeg';
const SIZES = [
  [100, 80],
  [143, 118],
  [300, 200],
  [600, 400],
  [600, 600],
  [1440, 960],
] as const;

/** Shared by every case without pictures, so never to be changed. */
export const placeholderCaseImage: ResponsiveImage = {
  imageSources: SIZES.map(([width, height]) => ({
    url: PLACEHOLDER_URL,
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
