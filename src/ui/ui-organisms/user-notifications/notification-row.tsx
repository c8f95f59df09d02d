import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { RING_INSIDE } from '@/ui/ui-atoms/press-area/ring-inside';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type NotificationRowProps = {
  title: string;
  lines: readonly string[];
  /** How much of it is new. */
  count: number;
  onPress: () => void;
};

const HIGHEST_COUNT = 99;

/** What is new has its number in red; the rest steps back. */
export function NotificationRow({ title, lines, count, onPress }: NotificationRowProps) {
  const isNew = count > 0;
  const name = [title, ...lines, isNew && `${count} nye`].filter(Boolean).join(', ');
  return (
    <PressArea {...RING_INSIDE} aria-label={name} style={styles.row} onPress={onPress}>
      <View style={styles.mark}>
        {isNew ? (
          <View style={styles.badge}>
            <Text style={styles.count}>{count > HIGHEST_COUNT ? `${HIGHEST_COUNT}+` : count}</Text>
          </View>
        ) : (
          <View style={styles.dash} />
        )}
      </View>
      <View style={[styles.texts, !isNew && styles.read]}>
        <Text style={styles.title}>{title}</Text>
        {lines.length > 0 && <Text style={styles.line}>{lines.join('\n')}</Text>}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexGrow: 1,
    alignItems: 'center',
    gap: SPACING.sm,
    minHeight: 64,
    paddingHorizontal: SPACING.md,
    paddingVertical: SPACING.sm,
    backgroundColor: COLORS.white,
  },
  mark: { alignItems: 'center', width: 32 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 24,
    height: 24,
    paddingHorizontal: 6,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.red.primary,
  },
  count: { ...TYPE.caption, fontWeight: 'bold', color: COLORS.white },
  dash: { width: 10, height: 2, borderRadius: 1, backgroundColor: COLORS.border.subtle },
  texts: { flex: 1 },
  read: { opacity: 0.5 },
  title: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  line: { ...TYPE.small, color: COLORS.content.secondary },
});
