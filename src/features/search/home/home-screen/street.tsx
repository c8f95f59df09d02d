import { StyleSheet, View } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { STREET, StreetHouse } from '@/ui-assets/loading/street-house';

const STREET_WIDTH = 390;
const STREET_HEIGHT = Math.max(...STREET.map(({ height }) => height));
/** A wider window has more houses, not much larger ones. */
const WIDEST_STREET = 520;

/** The houses that the app has started with stay at the foot of the page, in pale colours. */
export function Street() {
  const { width } = useDimensions('window');
  const streets = Array.from({ length: Math.ceil(width / WIDEST_STREET) }, (_, index) => index);
  const scale = width / streets.length / STREET_WIDTH;
  return (
    <View aria-hidden style={[styles.street, { height: STREET_HEIGHT * scale }]}>
      {streets.flatMap((street) =>
        STREET.map((house) => (
          <View
            key={`${street} ${house.left}`}
            style={[styles.house, { left: (street * STREET_WIDTH + house.left) * scale }]}
          >
            <StreetHouse {...house} part="walls" scale={scale} />
          </View>
        )),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  street: { overflow: 'hidden', opacity: 0.12, pointerEvents: 'none' },
  house: { position: 'absolute', bottom: 0 },
});
