import type { ResponsiveImage } from '@/api-client/records/image';
import { caseImageSizes } from '@/domain/shared-constants/image-sizes';

/** One picture of a home in all its sizes. The name is hexadecimal, one digit short for the size. */
export function listingImage(name: string): ResponsiveImage {
  return {
    imageSources: caseImageSizes.map((size, position) => ({
      url: pathOf(`${name}${position}.jpeg`),
      size,
      mimeType: 'image/jpeg',
    })),
  };
}

export function branchLogo(name: string): ResponsiveImage {
  return {
    imageSources: [{ url: pathOf(`${name}.gif`), size: { width: 60, height: 40 }, mimeType: 'image/gif' }],
  };
}

export function largePicture(name: string): ResponsiveImage {
  return {
    imageSources: [
      { url: pathOf(`${name}.jpeg`), size: { width: 1440, height: 960 }, mimeType: 'image/jpeg' },
    ],
  };
}

/** The rental comes from a realtor who doesn't say what kind of file a picture is. */
export function withoutMimeType({ imageSources }: ResponsiveImage): ResponsiveImage {
  return { imageSources: imageSources.map(({ url, size }) => ({ url, size })) };
}

function pathOf(file: string): string {
  return `/images/fixtures/${file}`;
}
