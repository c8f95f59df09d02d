import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { HeaderMenu, type HeaderMenuProps } from './header-menu';

export default {
  title: 'Older/HeaderMenu',
  component: HeaderMenu,
  argTypes: { pressLeft: { action: 'pressLeft' }, pressRight: { action: 'pressRight' } },
} satisfies StoryMeta<HeaderMenuProps>;

const halves = {
  iconLeft: 'map_marker',
  textLeft: 'Kort',
  iconRight: 'filter',
  textRight: 'Filtre',
} as const;

export const Default: StoryVariant<HeaderMenuProps> = { args: halves };
export const DisabledLeft: StoryVariant<HeaderMenuProps> = { args: { ...halves, disabledLeft: true } };
export const OnlyRight: StoryVariant<HeaderMenuProps> = { args: { ...halves, removeLeft: true } };
