import { Path, Svg } from 'react-native-svg';
import { COLORS } from '../colors';
import { Wave } from './wave';

const PAINTS = [COLORS.red.primary, COLORS.content.primary, COLORS.red.primary];

/** Three small houses on the move. */
export function LoadingIcon({ width, height }: { width: number; height: number }) {
  const size = Math.min(width / 4, height * 0.6);
  return (
    <Wave width={width} height={height}>
      {PAINTS.map((paint, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the row never changes
        <Svg key={index} width={size} height={size} viewBox="0 0 12 12">
          <Path
            d="M6 1.5 10.5 5.5v5h-9v-5Z"
            fill={paint}
            stroke={paint}
            strokeWidth={2}
            strokeLinejoin="round"
          />
        </Svg>
      ))}
    </Wave>
  );
}
