/*
 * Draws a bordered square and puts the tick inside it only while `isChecked` is true.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';

/** The box that is ticked or not, without anything to press. */
export function CheckMark({ isChecked }: { isChecked: boolean }) {
  return <View style={styles.box}>{isChecked && <Icon name="Check" size="sm" style={styles.check} />}</View>;
}

/**
 * The square has a fixed size, so it takes the same room with and without the icon.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.small,
    backgroundColor: COLORS.white,
  },
  check: { color: COLORS.content.secondary },
});
