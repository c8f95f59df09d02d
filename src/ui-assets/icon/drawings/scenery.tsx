/*
 * Holds the building blocks that the larger drawings are put together from. Each block draws
 * itself in its own small units from (0, 0), takes its paints as props with defaults, and hands
 * the rest of its props to one shared wrapper that moves and scales it. Blocks can be nested, and
 * an inner one then counts in the units of the outer one.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { PAINT, type Paint } from './paint';

/**
 * Where the top left corner of a block's own units lands, in the units of its parent; without a
 * scale it keeps its size.
 */
type Place = { x: number; y: number; scale?: number };

/**
 * Scales first and moves afterwards, so x and y are not multiplied. With x 42, y 24 and scale 1.7,
 * the foot of a house at (20, 40) lands at (76, 92). Stroke widths grow with the scale too.
 */
function Placed({ x, y, scale = 1, children }: Place & { children: ReactNode }) {
  return <G transform={`translate(${x} ${y}) scale(${scale})`}>{children}</G>;
}

/** A gabled house, 40 wide and 40 high. */
export function House({
  wall = PAINT.cream,
  roof = PAINT.red,
  ...place
}: Place & { wall?: Paint; roof?: Paint }) {
  // The chimney comes first so that wall and roof cover its foot. The window bars take the wall's
  // paint, as if the wall ran on between the panes.
  return (
    <Placed {...place}>
      <Rect x={27} y={5} width={5} height={11} rx={1} fill={PAINT.navy} />
      <Path d="M6 18 20 6l14 12v22H6Z" fill={wall} />
      <Path
        d="M3 20 20 5.5l17 14.5"
        stroke={roof}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={11} y={22} width={8} height={8} rx={1} fill={PAINT.white} />
      <Path d="M15 22v8M11 26h8" stroke={wall} strokeWidth={1.2} />
      <Path d="M23 40V26.5a3.5 3.5 0 0 1 7 0V40Z" fill={PAINT.navy} />
      <Circle cx={28} cy={32.5} r={0.9} fill={PAINT.white} />
    </Placed>
  );
}

/** A tall house of the old town, 24 wide and 54 high. */
export function TownHouse({
  wall = PAINT.coral,
  roof = PAINT.navy,
  ...place
}: Place & { wall?: Paint; roof?: Paint }) {
  // The lowest row has a window on the left only, because the door takes the right side; the door
  // shares the roof's paint.
  return (
    <Placed {...place}>
      <Path d="M1 14 12 1l11 13v40H1Z" fill={wall} />
      <Path d="M0 15 12 1l12 14Z" fill={roof} />
      <Circle cx={12} cy={10} r={2} fill={PAINT.white} />
      {[19, 29].map((top) => (
        <G key={top} fill={PAINT.white}>
          <Rect x={4.5} y={top} width={5.5} height={6.5} rx={1} />
          <Rect x={14} y={top} width={5.5} height={6.5} rx={1} />
        </G>
      ))}
      <Rect x={4.5} y={39} width={5.5} height={6.5} rx={1} fill={PAINT.white} />
      <Path d="M14 54V42a2.75 2.75 0 0 1 5.5 0v12Z" fill={roof} />
    </Placed>
  );
}

/** A round tree, 18 wide and 30 high. */
export function Tree({ leaf = PAINT.leaf, ...place }: Place & { leaf?: Paint }) {
  // The trunk is drawn twice: the first lies behind the crown and shows below it, the thinner
  // second lies over the leaves.
  return (
    <Placed {...place}>
      <Path d="M9 30V14m0 8 4-4" stroke={PAINT.bark} strokeWidth={2} strokeLinecap="round" />
      <Ellipse cx={9} cy={10} rx={9} ry={10} fill={leaf} />
      <Path d="M9 30V15m0 6 3.5-3.5" stroke={PAINT.bark} strokeWidth={1.6} strokeLinecap="round" />
    </Placed>
  );
}

/** 30 wide and 14 high. */
export function Cloud({ paint = PAINT.white, ...place }: Place & { paint?: Paint }) {
  return (
    <Placed {...place}>
      <Path d="M6 14a5 5 0 0 1 0-10 8 8 0 0 1 14.5 0.5A5 5 0 0 1 24 14Z" fill={paint} />
    </Placed>
  );
}

/** A looking glass around what it looks at; 44 wide and 44 high, its lens 32 across. */
export function LookingGlass({
  lens = PAINT.white,
  children,
  ...place
}: Place & { lens?: Paint; children?: ReactNode }) {
  // The handle goes under the rim, and the children go on top of the lens. Nothing clips them, so
  // they must stay within about 13 of the middle, (17, 17), or they run over the rim.
  return (
    <Placed {...place}>
      <Path d="m29 29 12 12" stroke={PAINT.navy} strokeWidth={6} strokeLinecap="round" />
      <Circle cx={17} cy={17} r={15} fill={lens} stroke={PAINT.navy} strokeWidth={3.5} />
      {children}
    </Placed>
  );
}

/**
 * Signs for a badge, drawn around (12, 12). What a sign leaves out, such as the stroke of the
 * check, it inherits from the group in the badge.
 */
const SIGNS = {
  heart: (
    <Path d="M12 17.5 6.6 12.2a3.4 3.4 0 0 1 4.8-4.8l.6.6.6-.6a3.4 3.4 0 0 1 4.8 4.8Z" fill={PAINT.white} />
  ),
  check: <Path d="m7.5 12.3 3.2 3.2 5.8-6.5" />,
  clock: <Path d="M12 7v5.3l3.4 2" />,
  plus: <Path d="M12 7.5v9M7.5 12h9" />,
  bell: (
    <G>
      <Path
        d="M12 6.2a3.9 3.9 0 0 0-3.9 3.9c0 2.7-.9 3.7-1.7 4.5h11.2c-.8-.8-1.7-1.8-1.7-4.5A3.9 3.9 0 0 0 12 6.2Z"
        fill={PAINT.white}
        strokeWidth={1}
      />
      <Path d="M10.8 17.3a1.4 1.4 0 0 0 2.4 0" strokeWidth={1.6} />
    </G>
  ),
};

/** A round badge with a sign on it, 24 across. */
export function Badge({
  sign,
  paint = PAINT.red,
  ...place
}: Place & { sign: keyof typeof SIGNS; paint?: Paint }) {
  // The white disc makes a rim 2 wide and reaches 1.5 beyond the 24 on each side. Leave room for
  // it: at y 2 and scale 0.9 the rim starts at 2 - 1.35 = 0.65.
  return (
    <Placed {...place}>
      <Circle cx={12} cy={12} r={13.5} fill={PAINT.white} />
      <Circle cx={12} cy={12} r={11.5} fill={paint} />
      <G stroke={PAINT.white} strokeWidth={2.2} strokeLinecap="round" strokeLinejoin="round">
        {SIGNS[sign]}
      </G>
    </Placed>
  );
}

/** A drop-shaped pin, 20 wide and 26 high; its point is at the bottom. */
export function Pin({ paint = PAINT.red, ...place }: Place & { paint?: Paint }) {
  // To point at a spot, subtract the scaled position of the tip, (10, 26): for (50, 80) at scale
  // 2, x is 30 and y is 28.
  return (
    <Placed {...place}>
      <Path d="M10 26C5 20 0 15.5 0 10a10 10 0 0 1 20 0c0 5.5-5 10-10 16Z" fill={paint} />
      <Circle cx={10} cy={10} r={4} fill={PAINT.white} />
    </Placed>
  );
}

/** A key that hangs down, 14 wide and 34 high. */
export function Key({ paint = PAINT.sun, ...place }: Place & { paint?: Paint }) {
  return (
    <Placed {...place}>
      <Circle cx={7} cy={7} r={5} stroke={paint} strokeWidth={3.5} />
      <Path
        d="M7 13v19M7 24.5h5M7 31h4"
        stroke={paint}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Placed>
  );
}
