import type { ComponentType } from 'react';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Map as KitMap } from '../map/map';
import { MapDraw } from './map-draw';

type Props = React.ComponentProps<typeof MapDraw.Layer>;

export default {
  title: 'Organisms/MapDraw',
  component: MapDraw.Layer,
  decorators: [mapFrame],
} satisfies StoryMeta<Props>;

/** Nothing has been drawn yet. */
export const Default: StoryVariant = { render: () => <MapDraw.Layer coordinates={[]} /> };

function mapFrame(Story: ComponentType) {
  return (
    <KitMap>
      <Story />
    </KitMap>
  );
}
