import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { HomeInformationCard } from './home-information-card';

type Props = React.ComponentProps<typeof HomeInformationCard>;

export default {
  title: 'Molecules/HomeInformationCard',
  component: HomeInformationCard,
  decorators: [paddedFrame(24)],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    title: 'Gem dine søgninger',
    buttonLabel: 'Gem dine søgninger',
    icon: 'SaveYourSearch',
    backgroundColor: '#FAE0DD',
    onPress: () => console.log('Button pressed'),
  },
};
