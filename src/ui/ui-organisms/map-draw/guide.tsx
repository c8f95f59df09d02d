import { StyleSheet, View } from 'react-native';
import { MapDrawGuide } from '@/ui/ui-molecules/map-draw-guide/map-draw-guide';
import { SPACING } from '@/ui-assets/spacing';

type GuideProps = { visible: boolean; onPress: () => void };

/** Darkens the map until somebody has read how to draw on it. Whoever draws at once knows already. */
export function Guide({ visible, onPress }: GuideProps) {
  if (!visible) return null;
  return (
    <View style={styles.veil}>
      <MapDrawGuide onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: SPACING.lg,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'box-none',
  },
});
