import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MobileUiHeader, type MobileUiHeaderProps } from './mobile-ui-header';

export default {
  title: 'Older/MobileUiHeader',
  component: MobileUiHeader,
  argTypes: { onBackPress: { action: 'onBackPress' } },
} satisfies StoryMeta<MobileUiHeaderProps>;

const headerAction = {
  'aria-label': 'Filtre',
  icon: 'filter',
  onPress: () => console.log('onPress'),
} as const;

export const Title: StoryVariant<MobileUiHeaderProps> = { args: { title: 'Nyheder' } };
export const WithBackText: StoryVariant<MobileUiHeaderProps> = {
  args: { title: 'Beskeder om boliger', backText: 'Indstillinger', headerAction },
};
export const WithAction: StoryVariant<MobileUiHeaderProps> = {
  args: { title: 'Gemte boliger', headerAction },
};
