import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { UseMyLocationButton } from './use-my-location-button';

type Props = React.ComponentProps<typeof UseMyLocationButton>;

export default {
  title: 'Atoms/UseMyLocationButton',
  component: UseMyLocationButton,
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {};
