/*
 * Draws the dashed outline of a house that is not there, and before it a looking glass with a sad
 * face in its lens.
 */
import { Ellipse, Path } from 'react-native-svg';
import { Artwork } from '../artwork';
import type { IconDrawingProps } from '../icon.types';
import { PAINT } from './paint';
import { Cloud, LookingGlass, Tree } from './scenery';

export function ResultsListEmpty(props: IconDrawingProps) {
  // The outline is partly see-through, so the sky and meadow shine through it. The face uses the
  // units of the glass, whose middle is at 17: the eyes at 12 and 22 lie 5 to either side, and the
  // mouth curves upwards in the middle, which makes it sad.
  return (
    <Artwork width={176} height={142} {...props}>
      <Ellipse cx={86} cy={72} rx={76} ry={66} fill={PAINT.sky} />
      <Cloud x={26} y={44} />
      <Cloud x={104} y={24} scale={0.9} />
      <Ellipse cx={86} cy={128} rx={74} ry={8} fill={PAINT.meadow} />
      <Tree x={16} y={90} scale={1.25} leaf={PAINT.pine} />
      <Path
        d="M40 75 74 47l34 28v51H40Z"
        fill={PAINT.white}
        fillOpacity={0.7}
        stroke={PAINT.navy}
        strokeWidth={2.5}
        strokeDasharray="6 6"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M52 88h14v14H52ZM80 126V98h14v28"
        stroke={PAINT.navy}
        strokeOpacity={0.5}
        strokeWidth={2.2}
        strokeDasharray="5 5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <LookingGlass x={88} y={52} scale={1.7} lens={PAINT.cream}>
        <Path d="M12 14v1M22 14v1" stroke={PAINT.navy} strokeWidth={2.6} strokeLinecap="round" />
        <Path d="M12 23.5c2.5-3 7.5-3 10 0" stroke={PAINT.navy} strokeWidth={2} strokeLinecap="round" />
      </LookingGlass>
    </Artwork>
  );
}
