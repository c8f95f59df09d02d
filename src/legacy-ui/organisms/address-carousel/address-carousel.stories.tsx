/*
 * Shows the carousel in the catalogue with sample photos and reports its two callbacks as actions.
 */
import { SAMPLE_PHOTOS } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressCarousel, type AddressCarouselProps } from './address-carousel';

export default {
  title: 'Older/AddressCarousel',
  component: AddressCarousel,
  argTypes: { onClickSeeMore: { action: 'onClickSeeMore' }, onMapView: { action: 'onMapView' } },
} satisfies StoryMeta<AddressCarouselProps>;

const SIZES = [
  { width: 600, height: 600 },
  { width: 1440, height: 960 },
];
/**
 * Both sizes of a photo share one address, so the same picture appears whichever size is picked.
 */
const images = SAMPLE_PHOTOS.map((url) => ({ imageSources: SIZES.map((size) => ({ url, size })) }));

export const Default: StoryVariant<AddressCarouselProps> = { args: { caseInstance: { images } } };
