/*
 * Shows the badge in its closed state. Pressing it opens the overlay with these texts, since the
 * component itself holds whether it is open.
 */
import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { NewFeature, type NewFeatureProps } from './new-feature';

export default {
  title: 'Older/NewFeature',
  component: NewFeature,
  decorators: [paddedFrame(16)],
} satisfies StoryMeta<NewFeatureProps>;

export const Default: StoryVariant<NewFeatureProps> = {
  args: {
    title: 'Tegn på kortet',
    description: 'Nu kan du tegne det område, hvor du vil bo, og få besked om nye boliger i det.',
  },
};
