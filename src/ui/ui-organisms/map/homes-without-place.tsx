import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

/** Nobody has to wonder where a home of the list has gone that has no place yet, or stands on another page. */
export function HomesWithoutPlace({ count }: { count: number }) {
  if (count < 1) return null;
  return (
    <View style={styles.note}>
      <Text style={styles.text}>
        {count === 1 ? '1 bolig vises kun på listen' : `${count} boliger vises kun på listen`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    position: 'absolute',
    top: SPACING.md,
    alignSelf: 'center',
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.xs,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.white,
    pointerEvents: 'none',
    ...SHADOWS.floating,
  },
  text: { ...TYPE.small, color: COLORS.content.primary },
});
