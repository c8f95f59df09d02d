import { Path, Svg } from 'react-native-svg';
import { COLORS } from '../colors';

type House = {
  left: number;
  width: number;
  height: number;
  gable: keyof typeof GABLES;
  paint: string;
  /** Which windows are lit, counted row by row from the top. */
  lit: readonly number[];
};

const { darkCherry, r700 } = COLORS.red;

/** A street as wide as a phone, 390. */
export const STREET: readonly House[] = [
  { left: -14, width: 66, height: 128, gable: 'pointed', paint: r700, lit: [1, 4] },
  { left: 50, width: 58, height: 168, gable: 'stepped', paint: darkCherry, lit: [0, 3, 5] },
  { left: 106, width: 70, height: 116, gable: 'pointed', paint: r700, lit: [2] },
  { left: 174, width: 54, height: 150, gable: 'pointed', paint: darkCherry, lit: [1, 2, 6] },
  { left: 226, width: 64, height: 182, gable: 'stepped', paint: r700, lit: [0, 5, 6] },
  { left: 288, width: 52, height: 134, gable: 'pointed', paint: darkCherry, lit: [3] },
  { left: 338, width: 68, height: 160, gable: 'stepped', paint: r700, lit: [0, 2, 5] },
];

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
