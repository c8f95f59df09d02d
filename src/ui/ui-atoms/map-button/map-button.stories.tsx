/*
 * Catalogue entry for the map button in its default, secondary variant, with `onPress` declared as
 * an action.
 */
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MapButton } from './map-button';

type Props = React.ComponentProps<typeof MapButton>;

export default {
  title: 'Atoms/MapButton',
  component: MapButton,
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { label: 'Test', icon: 'Close' } };
