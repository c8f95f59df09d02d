import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MapDrawGuide } from './map-draw-guide';

type Props = React.ComponentProps<typeof MapDrawGuide>;

export default { title: 'Molecules/MapDrawGuide', component: MapDrawGuide } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { viewStyle: { margin: 26 }, onPress: () => console.log('onPress') },
};
