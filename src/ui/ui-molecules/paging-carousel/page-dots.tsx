import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { TOUCH_TARGET } from '@/ui-assets/spacing';

type PageDotsProps = { count: number; current: number; onGoTo: (page: number) => void };

export function PageDots({ count, current, onGoTo }: PageDotsProps) {
  if (count < 2) return null;
  return (
    <View role="tablist" aria-label="Sider" style={styles.row}>
      {Array.from({ length: count }, (_, page) => (
        <PressArea
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          key={page}
          role="tab"
          aria-selected={page === current}
          aria-label={`${page + 1} af ${count}`}
          style={styles.touchArea}
          onPress={() => onGoTo(page)}
        >
          <View style={[styles.dot, page === current && styles.currentDot]} />
        </PressArea>
      ))}
    </View>
  );
}

const DOT = 8;
const BETWEEN_DOTS = 12;
const ABOVE_DOTS = 24;
/** A finger finds a dot by more than what is drawn of it. */
const AROUND_DOT = (TOUCH_TARGET - DOT) / 2;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    marginTop: ABOVE_DOTS - AROUND_DOT,
    marginBottom: -AROUND_DOT,
  },
  touchArea: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DOT + BETWEEN_DOTS,
    height: TOUCH_TARGET,
  },
  dot: { width: DOT, height: DOT, borderRadius: CORNERS.round, backgroundColor: '#060D4240' },
  currentDot: { backgroundColor: COLORS.content.primary },
});
