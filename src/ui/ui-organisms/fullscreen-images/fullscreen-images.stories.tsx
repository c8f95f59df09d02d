import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { settings } from '@/settings';
import { FullscreenImages } from './fullscreen-images';

type Props = React.ComponentProps<typeof FullscreenImages>;

export default {
  title: 'Organisms/FullscreenImages',
  component: FullscreenImages,
  argTypes: { onClose: { action: 'onClose' } },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    images: Array.from({ length: 6 }, () => `${settings.webOrigin}/images/fixtures/3f2a9c5.jpeg`),
    imagesHeight: 296,
  },
};
