import { SAMPLE_PHOTOS } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { sampleOpenHouse } from '@/domain/samples/sample-case';
import { ImageSlideshow, type ImageSlideshowProps } from './image-slideshow';

export default {
  title: 'Older/ImageSlideshow',
  component: ImageSlideshow,
  argTypes: { onClickSeeMore: { action: 'onClickSeeMore' } },
} satisfies StoryMeta<ImageSlideshowProps>;

export const Default: StoryVariant<ImageSlideshowProps> = {
  args: { imageUrls: SAMPLE_PHOTOS, openHouse: sampleOpenHouse },
};
export const ManyPictures: StoryVariant<ImageSlideshowProps> = {
  args: { imageUrls: Array.from({ length: 5 }, () => SAMPLE_PHOTOS).flat() },
};
export const NoPictures: StoryVariant<ImageSlideshowProps> = { args: { imageUrls: [] } };
