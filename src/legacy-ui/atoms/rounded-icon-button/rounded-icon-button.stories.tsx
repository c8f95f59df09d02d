/*
 * Shows the round icon button in the catalogue, once with its shadow and once while loading.
 */
import { centredFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { RoundedIconButton, type RoundedIconButtonProps } from './rounded-icon-button';

export default {
  title: 'Older/RoundedIconButton',
  component: RoundedIconButton,
  decorators: [centredFrame],
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<RoundedIconButtonProps>;

export const Default: StoryVariant<RoundedIconButtonProps> = {
  args: { 'aria-label': 'Se på kort', icon: 'map_marker', shadow: true },
};
/**
 * The spinner takes the place of the icon here, but the props ask for an icon all the same.
 */
export const Loading: StoryVariant<RoundedIconButtonProps> = {
  args: { 'aria-label': 'Se på kort', icon: 'map_marker', isLoading: true },
};
