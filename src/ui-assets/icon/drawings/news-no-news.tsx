/*
 * Draws a red letterbox on a post, with its yellow flag up, between two trees.
 */
import { Circle, Ellipse, Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Cloud, Tree } from './scenery';

export function NewsNoNews(props: IconDrawingProps) {
  // The post comes before the box, which hides its top: the post starts at y 66 and the box ends
  // at 68. The white dot comes after the flag pole and covers its lower end at (89, 47). Post and
  // trees all reach down to y 92, the middle of the meadow.
  return (
    <Artwork width={150} height={100} {...props}>
      <Ellipse cx={75} cy={52} rx={62} ry={46} fill={PAINT.sky} />
      <Cloud x={30} y={24} scale={0.8} />
      <Cloud x={106} y={32} scale={0.7} />
      <Ellipse cx={75} cy={92} rx={60} ry={6} fill={PAINT.meadow} />
      <Tree x={25} y={62} leaf={PAINT.pine} />
      <Path d="M71 66h8v26h-8Z" fill={PAINT.bark} />
      <Path d="M45 68V44a14 14 0 0 1 14-14h32a14 14 0 0 1 14 14v24Z" fill={PAINT.red} />
      <Path d="M45 68V44a14 14 0 0 1 28 0v24Z" fill={PAINT.darkRed} />
      <Path d="M52 45h14" stroke={PAINT.white} strokeWidth={3.5} strokeLinecap="round" />
      <Path d="M89 47V24" stroke={PAINT.sun} strokeWidth={3} strokeLinecap="round" />
      <Path d="M89 22h14v9H89Z" fill={PAINT.sun} stroke={PAINT.sun} strokeWidth={2} strokeLinejoin="round" />
      <Circle cx={89} cy={47} r={3} fill={PAINT.white} />
      <Tree x={112} y={68} scale={0.8} />
    </Artwork>
  );
}
