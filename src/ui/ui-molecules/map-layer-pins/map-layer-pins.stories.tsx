import { StyleSheet, View } from 'react-native';
import { GisPointTypeEnum } from '@/api-client/enums';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { groupPins } from '@/foundation/mobile-utils/group-pins';
import { MapView } from '@/platform/map/map-view';
import { MapLayerPins } from './map-layer-pins';

type Props = React.ComponentProps<typeof MapLayerPins>;

const place = { type: GisPointTypeEnum.Epsg4326, lat: 56.16, lon: 10.2 };
const home = { ...CaseFactory.build(), coordinates: place };

export default {
  title: 'Molecules/MapLayerPins',
  component: MapLayerPins,
  decorators: [
    (Story) => (
      <View style={{ flex: 1 }}>
        <MapView
          initialRegion={{
            latitude: place.lat,
            longitude: place.lon,
            latitudeDelta: 0.05,
            longitudeDelta: 0.05,
          }}
          style={StyleSheet.absoluteFill}
        >
          <Story />
        </MapView>
      </View>
    ),
  ],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    pins: groupPins([{ ...home, id: home.caseID }]),
    scope: 'on_market',
    onPinPress: (group) => console.log('onPinPress', group),
  },
};
