import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { OpenHouseBlock, type OpenHouseBlockProps } from './open-house-block';

export default {
  title: 'Older/OpenHouseBlock',
  component: OpenHouseBlock,
  decorators: [frame({ height: 250, backgroundColor: '#cccccc' })],
} satisfies StoryMeta<OpenHouseBlockProps>;

export const Large: StoryVariant<OpenHouseBlockProps> = {
  args: { withRegistration: true, date: '2088-06-21T11:30:00Z', openHouse: { duration: 60 } },
};
export const Small: StoryVariant<OpenHouseBlockProps> = { args: { type: 'small', withRegistration: true } };
