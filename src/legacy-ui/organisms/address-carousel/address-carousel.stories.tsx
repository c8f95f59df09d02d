import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { sampleCase } from '@/domain/samples/sample-case';
import { AddressCarousel, type AddressCarouselProps } from './address-carousel';

export default {
  title: 'Older/AddressCarousel',
  component: AddressCarousel,
  argTypes: { onClickSeeMore: { action: 'onClickSeeMore' }, onMapView: { action: 'onMapView' } },
} satisfies StoryMeta<AddressCarouselProps>;

export const Default: StoryVariant<AddressCarouselProps> = { args: { caseInstance: sampleCase } };
