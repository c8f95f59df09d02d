import { Path, Svg } from 'react-native-svg';
import { COLORS } from '../colors';
import type { House } from './street';

const GABLE_HEIGHT = 36;
const GABLES = {
  pointed: (width: number) => `M0 ${GABLE_HEIGHT} ${width / 2} 2 ${width} ${GABLE_HEIGHT}`,
  stepped: (width: number) => {
    const step = width / 7;
    return `M0 ${GABLE_HEIGHT}V27h${step}V18h${step}V9h${step}V0h${step}V9h${step}V18h${step}V27h${step}V${GABLE_HEIGHT}`;
  },
};

export function StreetHouse({
  width,
  height,
  gable,
  paint,
  lit,
  part,
  scale,
}: House & { part: 'walls' | 'lights'; scale: number }) {
  return (
    <Svg width={width * scale} height={height * scale} viewBox={`0 0 ${width} ${height}`}>
      {part === 'walls' ? (
        <>
          <Path d={`${GABLES[gable](width)}V${height}H0Z`} fill={paint} />
          <Path d={windowsOf(width, height)} fill={COLORS.black} fillOpacity={0.16} />
        </>
      ) : (
        <Path d={windowsOf(width, height, lit)} fill={COLORS.theme.yellow[300]} />
      )}
    </Svg>
  );
}

function windowsOf(width: number, height: number, only?: readonly number[]) {
  const rows = Math.floor((height - GABLE_HEIGHT - 8) / 30);
  const windows = Array.from({ length: rows * 2 }, (_, index) => {
    const x = index % 2 === 0 ? width * 0.2 : width * 0.58;
    const y = GABLE_HEIGHT + 8 + Math.floor(index / 2) * 30;
    return `M${x} ${y}h${width * 0.22}v16h${-width * 0.22}Z`;
  });
  return windows.filter((_, index) => !only || only.includes(index)).join('');
}
