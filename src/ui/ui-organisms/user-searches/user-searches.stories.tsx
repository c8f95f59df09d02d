import { sidePaddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { UserSearches } from './user-searches';

type Props = React.ComponentProps<typeof UserSearches>;

export default {
  title: 'Organisms/UserSearches',
  component: UserSearches,
  argTypes: { onSearch: { action: 'onSearch' }, onGroupChange: { action: 'onGroupChange' } },
  decorators: [sidePaddedFrame],
} satisfies StoryMeta<Props>;

const groups = [
  { key: 'previous', label: 'Tidligere søgninger' },
  { key: 'saved', label: 'Gemte søgninger' },
];

export const PreviousSearch: StoryVariant<Props> = {
  args: { searches: [], groups, activeGroup: 'previous' },
};
export const SavedSearch: StoryVariant<Props> = { args: { searches: [], groups, activeGroup: 'saved' } };
