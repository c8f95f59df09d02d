import { COLORS } from '../colors';

export type House = {
  left: number;
  width: number;
  height: number;
  gable: 'pointed' | 'stepped';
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

const STREET_WIDTH = 390;
const TALLEST_HOUSE = Math.max(...STREET.map(({ height }) => height));
/** A wide window has more houses, not much larger ones, and in a low window they leave room for what stands above. */
const LARGEST_SCALE = 4 / 3;
const LARGEST_SHARE = 0.3;
const SMALLEST_SCALE = 0.5;

/** The houses of the street, repeated until they fill the window from side to side. */
export function layOutStreet(window: { width: number; height: number }) {
  const fittingScale = (window.height * LARGEST_SHARE) / TALLEST_HOUSE;
  const largestScale = Math.max(SMALLEST_SCALE, Math.min(LARGEST_SCALE, fittingScale));
  // A window may have no size yet.
  const times = Math.ceil(window.width / (STREET_WIDTH * largestScale)) || 1;
  const scale = window.width / (STREET_WIDTH * times);
  const houses = Array.from({ length: times }, (_, time) =>
    STREET.map((house) => ({ ...house, left: house.left + time * STREET_WIDTH })),
  ).flat();
  return { houses, scale, height: TALLEST_HOUSE * scale };
}
