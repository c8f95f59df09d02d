/*
 * Picks, for each kind of view and device, the one rendition of every picture that fits. The
 * exported functions differ only in the size they look up and the placeholder they pass on;
 * `filterImagesBySize` does the work for them all. A caller that names no device gets the desktop
 * size, and profile pictures have the same size on all devices.
 */
import type { ImageSource, ResponsiveImage } from '@/api-client/records/image';
import { caseImagePlaceholder, type ImageSize, realtorImagePlaceholder } from './image-sizes';

export type { ImageSource, ResponsiveImage };

/** The kind of device that a view is drawn for. */
export const DeviceType = { Mobile: 0, Tablet: 1, Desktop: 2 } as const;
export type DeviceType = (typeof DeviceType)[keyof typeof DeviceType];

export const CASE_IMAGE_PRESENTATION_HEIGHT_MOBILE = 400;
export const CASE_IMAGE_PRESENTATION_HEIGHT_TABLET = 600;
/** Of a home that is not for sale. */
export const ADDRESS_IMAGE_PRESENTATION_HEIGHT_MOBILE = 200;
export const ADDRESS_IMAGE_PRESENTATION_HEIGHT_TABLET = 400;

/**
 * The list and its entries may both be missing, so callers can pass on what they have without
 * checking it first.
 */
type Images = readonly (ResponsiveImage | null | undefined)[] | null | undefined;
type SizeByDevice = Readonly<Record<DeviceType, ImageSize>>;

const thumbnail = { width: 100, height: 80 };
const small = { width: 300, height: 200 };
const medium = { width: 600, height: 400 };
const square = { width: 600, height: 600 };
const large = { width: 1440, height: 960 };

/**
 * The place in each of these lists is the number of the device: mobile 0, tablet 1, desktop 2. A
 * card on a tablet therefore gets entry 1, the 600x600 square. Reordering `DeviceType` or a list
 * changes the sizes without a type error.
 */
const cardSizes: SizeByDevice = [small, square, medium];
const excerptSizes: SizeByDevice = [thumbnail, thumbnail, small];
const highlightedSizes: SizeByDevice = [small, square, square];
const presentationSizes: SizeByDevice = [square, large, large];
const floorPlanSizes: SizeByDevice = [medium, large, large];

export function toCaseCardImages(images: Images, device: DeviceType = DeviceType.Desktop) {
  return filterImagesBySize(images, cardSizes[device], caseImagePlaceholder);
}

export function toCaseExcerptImages(images: Images, device: DeviceType = DeviceType.Desktop) {
  return filterImagesBySize(images, excerptSizes[device], caseImagePlaceholder);
}

export function toHighlightedCasesImages(images: Images, device: DeviceType = DeviceType.Desktop) {
  return filterImagesBySize(images, highlightedSizes[device], caseImagePlaceholder);
}

export function toPresentationPageImages(images: Images, device: DeviceType = DeviceType.Desktop) {
  return filterImagesBySize(images, presentationSizes[device], caseImagePlaceholder);
}

export function toPresentationPageFloorPlanImages(images: Images, device: DeviceType = DeviceType.Desktop) {
  return filterImagesBySize(images, floorPlanSizes[device], caseImagePlaceholder);
}

export function toProfileImages(images: Images) {
  return filterImagesBySize(images, large, realtorImagePlaceholder);
}

/**
 * Keeps the renditions of one size. Never an empty list: when any picture lacks the size, a single placeholder
 * stands for all of them.
 */
export function filterImagesBySize(
  images: Images,
  size: ImageSize,
  placeholderUrl: string,
): ResponsiveImage[] {
  // Width and height must both match exactly; no nearest size is sought. A missing picture becomes
  // one without sources, which makes the whole list incomplete below.
  const inSize = (images ?? []).map((image) => ({
    imageSources: (image?.imageSources ?? []).filter(
      (source) => source.size.width === size.width && source.size.height === size.height,
    ),
  }));
  // `every` is true for an empty list, so the length has to be checked as well.
  const isComplete = inSize.length > 0 && inSize.every(({ imageSources }) => imageSources.length > 0);
  return isComplete ? inSize : [{ imageSources: [{ url: placeholderUrl, size }] }];
}
