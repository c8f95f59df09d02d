/*
 * Checks which rendition each kind of view gets, and when a placeholder takes over. The pictures
 * are made up by `pictureIn`, which uses the size itself as the URL, so an expected value such as
 * "600x400" names the rendition that was picked. The placeholder cases go through
 * `toCaseCardImages` without a device, so they look for 600x400.
 */
import type { ResponsiveImage } from '@/api-client/records/image';
import {
  DeviceType,
  toCaseCardImages,
  toCaseExcerptImages,
  toPresentationPageImages,
} from './listing-images';

const inAllSizes = pictureIn('100x80', '300x200', '600x400', '600x600', '1440x960');

it.each([
  ['a card', toCaseCardImages, undefined, '600x400'],
  ['a card on a phone', toCaseCardImages, DeviceType.Mobile, '300x200'],
  ['an excerpt on a tablet', toCaseExcerptImages, DeviceType.Tablet, '100x80'],
  ['a presentation', toPresentationPageImages, undefined, '1440x960'],
  ['a presentation on a phone', toPresentationPageImages, DeviceType.Mobile, '600x600'],
])('picks the size for %s', (_, select, device, url) => {
  expect(select([inAllSizes, inAllSizes], device)).toEqual([pictureIn(url), pictureIn(url)]);
});

// In the last case the first picture does have 600x400, yet it is dropped too, since the second
// has only 300x200.
it.each([
  ['there are no pictures', []],
  ['the pictures are missing', undefined],
  ['the only picture is missing', [undefined]],
  ['one picture lacks the size', [inAllSizes, pictureIn('300x200')]],
])('shows one placeholder when %s', (_, images) => {
  expect(toCaseCardImages(images)).toEqual([
    { imageSources: [{ url: '/images/placeholders/case.jpeg', size: { width: 600, height: 400 } }] },
  ]);
});

/**
 * Being a function declaration, it can be called by the constants above it.
 */
function pictureIn(...sizes: string[]): ResponsiveImage {
  return {
    imageSources: sizes.map((size) => {
      const [width, height] = size.split('x').map(Number);
      return { url: size, size: { width: width ?? 0, height: height ?? 0 } };
    }),
  };
}
