import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { PressArea } from '../press-area/press-area';
import { Text } from '../text/text';

export function UseMyLocationButton({ onPress }: { onPress?: () => void }) {
  return (
    <PressArea style={styles.button} onPress={onPress}>
      <View style={styles.iconBox}>
        <Icon name="Position" size="sm" />
      </View>
      <Text style={styles.label}>Brug min lokation</Text>
    </PressArea>
  );
}

export default UseMyLocationButton;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: SPACING.sm,
    minHeight: TOUCH_TARGET,
  },
  iconBox: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.bg.page,
  },
  label: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
});
