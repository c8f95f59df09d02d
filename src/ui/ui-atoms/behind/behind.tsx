import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useDoubleTapGuard } from '../press-area/double-tap-guard';
import { OUT_OF_SIGHT } from './out-of-sight';

type BehindProps = { isBehind: boolean; style?: ViewStyle; children: ReactNode };

/**
 * A list that gives way to its map, or to a look at other homes, keeps its place behind them, so that people read on where
 * they were. It is drawn once they see it.
 */
export function Behind({ isBehind, style, children }: BehindProps) {
  const guard = useDoubleTapGuard(isBehind);
  const [isDrawn, setIsDrawn] = useState(!isBehind);
  if (!isBehind && !isDrawn) setIsDrawn(true);
  if (!isDrawn) return null;
  return (
    // Not collapsable, or phones would move the whole list to another view each time.
    <View
      {...guard}
      collapsable={false}
      aria-hidden={isBehind}
      style={[styles.whole, style, isBehind && styles.behind]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { width: '100%', height: '100%' },
  behind: { position: 'absolute', ...OUT_OF_SIGHT },
});
