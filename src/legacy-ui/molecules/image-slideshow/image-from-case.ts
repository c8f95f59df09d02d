import type { Case } from '@/api-client/records/case';
import { caseImagePlaceholder } from '@/domain/shared-constants/image-sizes';
import { toCaseCardImages } from '@/domain/shared-constants/listing-images';
import { absoluteUrl } from '@/ui/ui-molecules/case-list-card/card-picture-urls';

export function isImageLink(url?: string): url is string {
  return !!url?.includes('http');
}

/** Stands in for a missing picture. */
export const CASE_PLACEHOLDER = absoluteUrl(caseImagePlaceholder);

/** The picture on a home's card. Its own one counts even where it lacks the size that is needed. */
export function imageFromCase({ image, defaultImage }: Pick<Case, 'image' | 'defaultImage'> = {}): string {
  const url = toCaseCardImages([image ?? defaultImage])[0]?.imageSources[0]?.url;
  return isImageLink(url) ? url : CASE_PLACEHOLDER;
}
