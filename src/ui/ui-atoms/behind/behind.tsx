import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { OUT_OF_SIGHT } from './out-of-sight';

type BehindProps = { isBehind: boolean; style?: ViewStyle; children: ReactNode };

/** A list that gives way to its map keeps its place behind it, so that people read on where they were. */
export function Behind({ isBehind, style, children }: BehindProps) {
  return (
    <View aria-hidden={isBehind} style={[style, isBehind && styles.behind]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ behind: { position: 'absolute', top: 0, bottom: 0, ...OUT_OF_SIGHT } });
