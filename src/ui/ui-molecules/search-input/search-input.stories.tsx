import { sidePaddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SearchInput } from './search-input';

type Props = React.ComponentProps<typeof SearchInput>;

export default {
  title: 'Molecules/SearchInput',
  component: SearchInput,
  decorators: [sidePaddedFrame],
  argTypes: {
    onRemoveTag: { action: 'onRemoveTag' },
    onOpenFilters: { action: 'onOpenFilters' },
    onSaveSearch: { action: 'onSaveSearch' },
  },
} satisfies StoryMeta<Props>;

export const Default = {
  args: {
    placeholder: 'Search',
    onQuery: (query) => console.log('onQuery:', query),
    onOpenFilters: () => console.log('onOpenFilters'),
  },
} satisfies StoryVariant<Props>;

export const NoFilters: StoryVariant<Props> = { args: { ...Default.args, onOpenFilters: undefined } };

export const SearchOverlay: StoryVariant<Props> = {
  args: { ...Default.args, autoFocus: true, onBack: () => console.log('onBack') },
};

export const OnSearch = {
  args: { ...Default.args, onSaveSearch: () => console.log('onSaveSearch') },
} satisfies StoryVariant<Props>;

export const LargeSearch: StoryVariant<Props> = { args: { ...OnSearch.args, largeSaveSearchButton: true } };

export const WithTag: StoryVariant<Props> = {
  args: { ...Default.args, tags: [{ groupName: 'By', itemName: 'Tag' }] },
};

export const WithFilter: StoryVariant<Props> = { args: { ...Default.args, filterCount: 1 } };
