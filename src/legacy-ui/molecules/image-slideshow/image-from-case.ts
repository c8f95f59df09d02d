import type { Case } from '@/api-client/records/case';
import { toCaseCardImages } from '@/domain/shared-constants/listing-images';

export function isImageLink(url?: string): url is string {
  return !!url?.includes('http');
}

/** Stands in for a missing picture, also without a connection. */
export const CASE_PLACEHOLDER: number = require('../../placeholders/case.jpeg');

/** The picture on a home's card. Its own one counts even where it lacks the size that is needed. */
export function imageFromCase({
  image,
  defaultImage,
}: Pick<Case, 'image' | 'defaultImage'> = {}): string | number {
  const url = toCaseCardImages([image ?? defaultImage])[0]?.imageSources[0]?.url;
  return isImageLink(url) ? url : CASE_PLACEHOLDER;
}
