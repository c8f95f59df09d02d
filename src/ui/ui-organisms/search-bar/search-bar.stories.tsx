import { Text, View } from 'react-native';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SearchBar } from './search-bar';

type Props = React.ComponentProps<typeof SearchBar>;

export default {
  title: 'Organisms/SearchBar',
  component: SearchBar,
  argTypes: { onRemoveTag: { action: 'onRemoveTag' } },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    searchInput: (
      <View>
        <Text>Search input</Text>
      </View>
    ),
    paddingHorizontal: 10,
  },
};
