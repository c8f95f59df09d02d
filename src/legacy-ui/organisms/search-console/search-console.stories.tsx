/*
 * Shows the search console in the catalogue as it looks on a phone and on a tablet. The two
 * stories share their data and differ in `isPad`, and the callbacks are listed as actions in
 * `argTypes`.
 */
import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SearchType } from '../../utils/search-type';
import { SearchConsole, type SearchConsoleProps } from './search-console';

/**
 * The frame has `flex: 1` because the tablet form fills its parent and pushes its button to the
 * bottom.
 */
export default {
  title: 'Older/SearchConsole',
  component: SearchConsole,
  decorators: [frame({ flex: 1 })],
  argTypes: {
    handleFilterUpdate: { action: 'handleFilterUpdate' },
    setSearchType: { action: 'setSearchType' },
    onShowProperties: { action: 'onShowProperties' },
    onIPadFilters: { action: 'onIPadFilters' },
    onSearch: { action: 'onSearch' },
    onSelectSuggestion: { action: 'onSelectSuggestion' },
  },
} satisfies StoryMeta<SearchConsoleProps>;

const search = {
  searchType: SearchType.onMarket,
  navigation: { navigate: (name: string) => console.log('navigate', name) },
  filters: {},
  caseCountButtonText: 'Vis 128 boliger',
};

export const Phone: StoryVariant<SearchConsoleProps> = { args: search };
export const Tablet: StoryVariant<SearchConsoleProps> = { args: { ...search, isPad: true } };
