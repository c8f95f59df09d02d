import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type MapDrawGuideProps = { onPress: () => void; viewStyle?: StyleProp<ViewStyle> };

/** Tells how to draw an area on the map. */
export function MapDrawGuide({ onPress, viewStyle }: MapDrawGuideProps) {
  return (
    <View style={viewStyle}>
      <View style={styles.card}>
        <Icon name="Finger" />
        <View style={styles.row}>
          <Text style={styles.hint}>Tegn på kortet for at søge </Text>
          <PressArea reach={12} onPress={onPress}>
            <Text style={styles.confirmation}>Forstået</Text>
          </PressArea>
        </View>
      </View>
    </View>
  );
}

export default MapDrawGuide;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.md,
    padding: SPACING.md,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
  row: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  hint: { ...TYPE.small, color: COLORS.content.primary },
  confirmation: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
});
