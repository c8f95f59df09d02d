import type { LucideProps } from 'lucide-react-native';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS } from '../colors';
import type { IconDrawing } from './icon.types';

type LineIconOptions = {
  isFilled?: boolean;
  /** The part of the 24 by 24 drawing that fills the box when the icon is tiny: x, y, width, height. */
  tinyBox?: ViewBox;
};
type ViewBox = readonly [number, number, number, number];

const WHOLE: ViewBox = [0, 0, 24, 24];

/** Gives a line drawing our colours and a line that keeps its weight from the smallest to the largest size. */
export function lineIcon(
  Drawing: ComponentType<LucideProps>,
  { isFilled = false, tinyBox = WHOLE }: LineIconOptions = {},
) {
  const LineIcon: IconDrawing = ({ style }) => {
    const {
      width = 24,
      height = 24,
      color = COLORS.content.primary,
      fill = isFilled ? color : 'none',
      ...box
    } = StyleSheet.flatten(style) ?? {};
    const viewBox = Math.min(width, height) <= 12 ? tinyBox : WHOLE;
    const scale = Math.min(width / viewBox[2], height / viewBox[3]);
    return (
      <Drawing
        width={width}
        height={height}
        viewBox={viewBox.join(' ')}
        color={color}
        fill={fill}
        strokeWidth={lineWidthAt(Math.min(width, height)) / scale}
        aria-hidden
        style={[styles.icon, box]}
      />
    );
  };
  return LineIcon;
}

function lineWidthAt(size: number) {
  return Math.min(Math.max(size / 14, 1.5), 3);
}

const styles = StyleSheet.create({
  icon: { flexShrink: 0 },
});
