import { StyleSheet } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** Stands for a map wherever the home is. */
export function MapDrawing() {
  return (
    <Svg width={85} height={102} viewBox="0 0 85 102" style={styles.drawing}>
      <Rect width={85} height={102} fill="#eeebe3" />
      <Path d="M0 0h30c2 12-3 20-12 25-7 4-13 4-18 3z" fill="#cfe5c6" />
      <Path d="M85 70c-12 1-19 7-22 16-2 6-2 11-1 16h23z" fill="#bcdcec" />
      <Path d={BLOCKS} fill="#e2ddd1" />
      <Path d={SMALL_ROADS} stroke="#ffffff" strokeWidth={3} fill="none" />
      <Path d={MAIN_ROAD} stroke="#f3d694" strokeWidth={7} fill="none" />
      <Path d={MAIN_ROAD} stroke="#fdeebf" strokeWidth={5} fill="none" />
      {TREES.map(([x, y]) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={2.4} fill="#a9cf9c" />
      ))}
    </Svg>
  );
}

const MAIN_ROAD = 'M-4 78C18 74 30 66 42 52S66 14 90 8';
const SMALL_ROADS =
  'M-4 36c14 2 26-2 36-10L40-4M22 31l24 17M60 27l29 19M51 40l22 30M44 50l14 56M14 75l8 31M-4 54l33 9M-4 94l52-12';
const BLOCKS =
  'M6 42l12-1 8 6-3 8-17-5zM36 8l12-6 8 9-12 12zM66 24l14 8v9l-17-11zM50 56l8-5 9 13-8 7zM24 86l14-4 3 12-13 5z';
const TREES = [
  [6, 8],
  [15, 13],
  [22, 6],
  [8, 19],
] as const;

const styles = StyleSheet.create({
  // In a smaller box, browsers would make the whole drawing smaller.
  drawing: { flexShrink: 0 },
});
