import { View } from 'react-native';
import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CalculateMortgageComps } from './calculate-mortgage-comps';

const { Header, ErrorScreen, NoOffersFound, PaidContent, Address } = CalculateMortgageComps;

export default {
  title: 'Older/CalculateMortgageComps',
  component: Header,
  decorators: [paddedFrame(16)],
  parameters: { backgrounds: { default: 'White' } },
} satisfies StoryMeta<React.ComponentProps<typeof Header>>;

export const Parts: StoryVariant = {
  render: () => (
    <View style={{ gap: 40 }}>
      <Header onClose={() => console.log('onClose')} onChange={(tab) => console.log('onChange', tab)} />
      <Address address="Søndergade 14, 2. tv., 8000 Aarhus C" price={2_500_000} downPayment={125_000} />
      <PaidContent />
      <NoOffersFound />
      <ErrorScreen onPress={() => console.log('onPress')} />
    </View>
  ),
};
