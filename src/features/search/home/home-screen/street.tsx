import { StyleSheet, View } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { layOutStreet } from '@/ui-assets/loading/street';
import { StreetHouse } from '@/ui-assets/loading/street-house';

/** The houses that the app has started with stay at the foot of the page, in pale colours. */
export function Street() {
  const { houses, scale, height } = layOutStreet(useDimensions('window'));
  return (
    <View aria-hidden style={[styles.street, { height }]}>
      {houses.map((house) => (
        <View key={house.left} style={[styles.house, { left: house.left * scale }]}>
          <StreetHouse {...house} part="walls" scale={scale} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  street: { overflow: 'hidden', opacity: 0.12, pointerEvents: 'none' },
  house: { position: 'absolute', bottom: 0 },
});
