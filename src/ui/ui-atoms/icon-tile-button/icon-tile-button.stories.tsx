/*
 * Catalogue entries for the tile, one unselected and one selected. The tile keeps no state, so a
 * press only writes to the log and leaves the selection as it is.
 */
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { IconTileButton } from './icon-tile-button';

type Props = React.ComponentProps<typeof IconTileButton>;

export default { title: 'Atoms/IconTileButton', component: IconTileButton } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { iconName: 'HomeForSale', label: 'Til salg', onPress: () => console.log('Pressed') },
};

export const Rent: StoryVariant<Props> = {
  args: {
    iconName: 'HomeForRent',
    label: 'Til Leje',
    selected: true,
    onPress: () => console.log('Pressed'),
  },
};
