import { View } from 'react-native';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MobileUiEnergyLabel } from './mobile-ui-energy-label';

export default {
  title: 'Older/MobileUiEnergyLabel',
  component: MobileUiEnergyLabel,
} satisfies StoryMeta<{ tag?: string }>;

export const All: StoryVariant = {
  render: () => (
    <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 8 }}>
      {['A2015', 'A', 'B', 'C', 'D', 'E', 'F', 'G'].map((tag) => (
        <MobileUiEnergyLabel key={tag} tag={tag} />
      ))}
    </View>
  ),
};
