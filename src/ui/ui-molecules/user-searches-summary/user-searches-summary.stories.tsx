import { gestureFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { UserSearchesSummary } from './user-searches-summary';

type Props = React.ComponentProps<typeof UserSearchesSummary>;

export default {
  title: 'Molecules/UserSearchesSummary',
  component: UserSearchesSummary,
  decorators: [gestureFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    groups: [
      { key: 'latest', label: 'Seneste søgninger' },
      { key: 'saved', label: 'Gemte søgninger' },
    ],
    activeGroup: 'latest',
    searches: [],
    emptyText: 'Du har ikke søgt endnu',
    onGroupChange: (group) => console.log(group),
    onPressSeeAll: () => console.log('onPressSavedSearch'),
    onFavorite: (search) => console.log(search),
    onDelete: (search) => console.log(search),
    onPressSearch: (search) => console.log(search),
  },
};
