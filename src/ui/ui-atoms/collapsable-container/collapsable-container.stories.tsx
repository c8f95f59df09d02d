/*
 * Catalogue entry that shows the container open around one line of text. `expanded` is given
 * because the container is closed by default.
 */
import { View } from 'react-native';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Text } from '../text/text';
import { CollapsableContainer } from './collapsable-container';

type Props = React.ComponentProps<typeof CollapsableContainer>;

export default {
  title: 'Atoms/CollapsableContainer',
  component: CollapsableContainer,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    expanded: true,
    children: (
      <View>
        <Text>Test text</Text>
      </View>
    ),
  },
};
