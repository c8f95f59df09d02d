import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { IconsGallery } from './icons-gallery';

type Props = React.ComponentProps<typeof IconsGallery>;

export default {
  title: 'Assets/IconsGallery',
  component: IconsGallery,
  decorators: [frame({ flex: 1, padding: 16 })],
} satisfies StoryMeta<Props>;

export const Gallery: StoryVariant<Props> = {};
