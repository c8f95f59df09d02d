import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SearchSuggestions } from './search-suggestions';

type Props = React.ComponentProps<typeof SearchSuggestions>;

export default {
  title: 'Molecules/SearchSuggestions',
  component: SearchSuggestions,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    query: 'Rød',
    suggestionGroups: [
      { name: 'Kommune', items: [{ value: 'Rødovre', count: 20 }] },
      {
        name: 'By',
        items: [
          { value: 'Rødovre', count: 21 },
          { value: 'Rødby', count: 1 },
        ],
      },
      {
        name: 'Vej',
        items: [
          { value: 'Rødovre Parkvej, 2610 Rødovre', count: 2 },
          { value: 'Rødovrevej, 2610 Rødovre', count: 4 },
          { value: 'Rødager Allé, 2610 Rødovre', count: 1 },
          { value: 'Rødbyvej, 4970 Rødby', count: 1 },
          { value: 'Rødkælkevej, 8600 Silkeborg', count: 5 },
          { value: 'Rødtjørnevej, 2720 Vanløse', count: 2 },
        ],
      },
      {
        name: 'Adresse',
        items: [
          { value: 'Rødovrevej 239, 1. tv, 2610 Rødovre' },
          { value: 'Rødager Allé 12, st. th, 2610 Rødovre' },
        ],
      },
    ],
    onSelectSuggestion: (groupName, value) => console.log(groupName, value),
  },
};
