/*
 * Shows the switcher with two tabs inside a padded frame. It starts on the second tab, and choices
 * are reported through the catalogue's action for `onChange`.
 */
import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { TabsSwitcher, type TabsSwitcherProps } from './tabs-switcher';

type Props = TabsSwitcherProps<string>;

export default {
  title: 'Older/TabsSwitcher',
  component: TabsSwitcher,
  decorators: [paddedFrame(16)],
  argTypes: { onChange: { action: 'onChange' } },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    tabs: [
      { title: 'Til salg', key: 'on-market' },
      { title: 'Solgte', key: 'off-market' },
    ],
    active: 'off-market',
  },
};
