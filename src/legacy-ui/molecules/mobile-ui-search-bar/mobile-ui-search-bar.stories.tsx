import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MobileUiSearchBar, type MobileUiSearchBarProps } from './mobile-ui-search-bar';

export default {
  title: 'Older/MobileUiSearchBar',
  component: MobileUiSearchBar,
  decorators: [frame({ flex: 1, padding: 16 })],
  argTypes: {
    onPressFilters: { action: 'onPressFilters' },
    onPressMap: { action: 'onPressMap' },
    onSelectSuggestion: { action: 'onSelectSuggestion' },
  },
} satisfies StoryMeta<MobileUiSearchBarProps>;

export const Default: StoryVariant<MobileUiSearchBarProps> = {
  args: {
    placeholder: 'Søg på vej, by eller kommune',
    showShadows: true,
    suggestions: [
      { title: 'Vejle Kommune', name: 'Vejle', group: 'municipalities' },
      { title: 'Vejlevej, 8700 Horsens', name: 'Vejlevej', group: 'roads' },
    ],
  },
};
