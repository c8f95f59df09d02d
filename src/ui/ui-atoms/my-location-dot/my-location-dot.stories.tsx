/*
 * Catalogue entry for the location dot, placed 16 from the bottom and the left through `style`, as
 * the dot has no position of its own.
 */
import { positionedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MyLocationDot } from './my-location-dot';

type Props = React.ComponentProps<typeof MyLocationDot>;

export default {
  title: 'Atoms/MyLocationDot',
  component: MyLocationDot,
  decorators: [positionedFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { style: { position: 'absolute', bottom: 16, left: 16 } },
};
