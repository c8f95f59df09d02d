import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { settings } from '@/settings';
import { AddressObliquePhotos } from './address-oblique-photos';

type Props = React.ComponentProps<typeof AddressObliquePhotos>;

export default {
  title: 'Organisms/AddressObliquePhotos',
  component: AddressObliquePhotos,
  argTypes: { onPress: { action: 'onPress' } },
} satisfies StoryMeta<Props>;

const photoOf = (addressID: string, direction: 'n' | 'w') =>
  `${settings.imageOrigin}/address/${addressID}/oblique?direction=${direction}`;

export const Default: StoryVariant<Props> = {
  args: { imageUrls: [photoOf('fixture', 'n'), photoOf('fixture', 'w')] },
};
/** Nobody has taken this photo. */
export const Fallback: StoryVariant<Props> = { args: { imageUrls: [photoOf('none', 'n')] } };
