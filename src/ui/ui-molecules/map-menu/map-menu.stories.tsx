import { frame } from '@/catalogue/frames';
import { Held } from '@/catalogue/held';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MapButton } from '@/ui/ui-atoms/map-button/map-button';
import { MapMenu } from './map-menu';

type Props = React.ComponentProps<typeof MapMenu>;

export default {
  title: 'Molecules/MapMenu',
  component: MapMenu,
  decorators: [frame({ flex: 1 })],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { render: () => <Menu /> };

export const Open: StoryVariant<Props> = { render: () => <Menu open /> };

function Menu({ open = false }: { open?: boolean }) {
  return (
    <Held start={open}>
      {(isOpen, setIsOpen) => (
        <MapMenu
          open={isOpen}
          style={{ position: 'absolute', top: 16, right: 16 }}
          onToggle={() => setIsOpen(!isOpen)}
        >
          <MapButton icon="Draw" label="Tegn" style={toTheRight} onPress={() => console.log('Draw')} />
          <MapButton
            icon="Satellite"
            label="Satellit"
            style={toTheRight}
            onPress={() => console.log('Satellite')}
          />
          <MapButton
            icon="Position"
            label="Tæt på"
            style={toTheRight}
            onPress={() => console.log('Position')}
          />
        </MapMenu>
      )}
    </Held>
  );
}

const toTheRight = { alignSelf: 'flex-end' } as const;
