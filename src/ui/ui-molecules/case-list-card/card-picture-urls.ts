import type { CaseModel } from '@/domain/domain-cases/create-case';
import { toCaseCardImages } from '@/domain/shared-constants/listing-images';
import { settings } from '@/settings';

/** A single `image` stands in for the whole list. */
export function cardPictureUrls({ image, images }: Pick<CaseModel, 'image' | 'images'>): string[] {
  return toCaseCardImages(image ? [image] : images).map(({ imageSources }) =>
    absoluteUrl(imageSources[0]?.url),
  );
}

/** Placeholders stand at the portal's web site. */
export function absoluteUrl(url = ''): string {
  return url.startsWith('http') ? url : settings.webOrigin + url;
}
