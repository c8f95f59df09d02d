import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type MapNoteProps = { text: string; style?: StyleProp<ViewStyle> };

/** Says over a map what its pins don't. */
export function MapNote({ text, style }: MapNoteProps) {
  return (
    <View style={[styles.note, style]}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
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
