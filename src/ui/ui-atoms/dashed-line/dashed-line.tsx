import Svg, { Line } from 'react-native-svg';
import { COLORS } from '@/ui-assets/colors';

type DashedLineProps = { direction?: 'across' | 'down'; color?: string };

/** As long as the place that it is given. Dashed borders come out differently on each kind of phone. */
export function DashedLine({ direction = 'across', color = COLORS.border.lightGray }: DashedLineProps) {
  const isAcross = direction === 'across';
  return (
    <Svg width={isAcross ? '100%' : 1} height={isAcross ? 1 : '100%'}>
      <Line
        x1={isAcross ? 0 : 0.5}
        y1={isAcross ? 0.5 : 0}
        x2={isAcross ? '100%' : 0.5}
        y2={isAcross ? 0.5 : '100%'}
        stroke={color}
        strokeDasharray="4, 4"
      />
    </Svg>
  );
}
