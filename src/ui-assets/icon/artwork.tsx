import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Svg } from 'react-native-svg';
import { COLORS } from '../colors';
import type { IconDrawingProps } from './icon.types';

type ArtworkProps = IconDrawingProps & { width: number; height: number; children: ReactNode };

/**
 * The frame of every icon that we draw ourselves. Width and height span its coordinates, and are its size when
 * the caller gives none. "currentColor" in the drawing is the caller's colour.
 */
export function Artwork({ width, height, style, children }: ArtworkProps) {
  const { color = COLORS.content.primary, fill: _, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <Svg
      width={box.width ?? width}
      height={box.height ?? height}
      viewBox={`0 0 ${width} ${height}`}
      color={color}
      fill="none"
      aria-hidden
      style={[styles.artwork, box]}
    >
      {children}
    </Svg>
  );
}

const styles = StyleSheet.create({
  artwork: { flexShrink: 0 },
});
