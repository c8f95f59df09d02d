import { View } from 'react-native';
import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { AddressPresentationHeader } from './address-presentation-header';

type Props = React.ComponentProps<typeof AddressPresentationHeader>;

export default {
  title: 'Molecules/AddressPresentationHeader',
  component: AddressPresentationHeader,
  decorators: [frame({ flex: 1 })],
  argTypes: {
    onBack: { action: 'onBack' },
    onShare: { action: 'onShare' },
    onToggleFavorite: { action: 'onToggleFavorite' },
  },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {};

export const Favorited: StoryVariant<Props> = { args: { isFavorite: true } };

export const Children: StoryVariant<Props> = {
  args: {
    children: (
      <View style={{ alignItems: 'center' }}>
        <Text style={{ fontSize: 12, fontWeight: 'bold', color: COLORS.content.primary }}>
          30.000.000 kr.
        </Text>
        <Text style={{ fontSize: 12, color: COLORS.content.tertiary }}>Strandvejen 12</Text>
      </View>
    ),
  },
};
