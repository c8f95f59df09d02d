import { View } from 'react-native';
import { SAMPLE_PHOTOS } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SwipeableImages } from './swipeable-images';

type Props = React.ComponentProps<typeof SwipeableImages>;

export default {
  title: 'Molecules/SwipeableImages',
  component: SwipeableImages,
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<Props>;

export const Default = { args: { images: SAMPLE_PHOTOS } } satisfies StoryVariant<Props>;

export const WithAttributes: StoryVariant<Props> = {
  args: { ...Default.args, detailIcons: ['Floorplan', 'Floorplan', 'Floorplan'] },
};

export const Children: StoryVariant<Props> = {
  args: {
    ...Default.args,
    children: (
      <View style={{ padding: 8, backgroundColor: 'rgba(0, 0, 0, 0.5)' }}>
        <Text style={{ color: COLORS.white }}>Children</Text>
      </View>
    ),
  },
};
