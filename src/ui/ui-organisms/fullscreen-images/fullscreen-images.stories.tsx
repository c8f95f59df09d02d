import { SAMPLE_PHOTOS } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { FullscreenImages } from './fullscreen-images';

type Props = React.ComponentProps<typeof FullscreenImages>;

export default {
  title: 'Organisms/FullscreenImages',
  component: FullscreenImages,
  argTypes: { onClose: { action: 'onClose' } },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { images: SAMPLE_PHOTOS, imagesHeight: 296 } };
