import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { DualRoundButton, type DualRoundButtonProps } from './dual-round-button';

export default {
  title: 'Older/DualRoundButton',
  component: DualRoundButton,
  argTypes: { onPressLeft: { action: 'onPressLeft' }, onPressRight: { action: 'onPressRight' } },
} satisfies StoryMeta<DualRoundButtonProps>;

const actions = {
  titleLeft: 'Filtre',
  iconLeft: 'filter',
  leftBadgeCount: 3,
  titleRight: 'Kort',
  iconRight: 'map_marker',
} as const;

export const Default: StoryVariant<DualRoundButtonProps> = { args: actions };
export const Single: StoryVariant<DualRoundButtonProps> = { args: { ...actions, removeRight: true } };
