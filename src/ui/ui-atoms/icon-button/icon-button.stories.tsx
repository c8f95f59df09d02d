/*
 * Catalogue entries for the round icon button with three different icons. The button shows no
 * text, so each story gives a Danish label for screen readers, and `onPress` is declared once as
 * an action for all of them.
 */
import { centredBox } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { IconButton } from './icon-button';

type Props = React.ComponentProps<typeof IconButton>;

export default {
  title: 'Atoms/IconButton',
  component: IconButton,
  decorators: [centredBox],
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<Props>;

/**
 * The icon brings its own colour, as the button sets none for its children.
 */
export const Back: StoryVariant<Props> = {
  args: {
    'aria-label': 'Tilbage',
    children: <Icon name="ArrowLeft" size="sm" style={{ color: COLORS.content.primary }} />,
  },
};

export const Share: StoryVariant<Props> = {
  args: {
    'aria-label': 'Del bolig',
    children: <Icon name="Share" size="sm" style={{ color: COLORS.content.tertiary }} />,
  },
};

export const Favorite: StoryVariant<Props> = {
  args: {
    'aria-label': 'Gem bolig',
    children: <Icon name="Heart" size="sm" style={{ color: COLORS.content.tertiary }} />,
  },
};
