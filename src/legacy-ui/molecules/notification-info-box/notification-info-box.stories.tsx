/*
 * Shows the box with both of its messages, once with the warning icon and once without. The padded
 * frame keeps it off the edges, and presses are reported as the `onPress` action.
 */
import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { NotificationInfoBox, type NotificationInfoBoxProps } from './notification-info-box';

export default {
  title: 'Older/NotificationInfoBox',
  component: NotificationInfoBox,
  decorators: [paddedFrame(16)],
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<NotificationInfoBoxProps>;

export const Favorite: StoryVariant<NotificationInfoBoxProps> = { args: { type: 'favorite' } };
export const SearchWithoutIcon: StoryVariant<NotificationInfoBoxProps> = {
  args: { type: 'search', noIcon: true },
};
