/*
 * Gives the theme's colours the names that the drawings use, so a change to an entry here
 * recolours each drawing that paints with it.
 */
import { COLORS } from '../../colors';

const { blue, brown, green, lightgreen, salmon, yellow } = COLORS.theme;

/** The few colours that all our drawings share. */
export const PAINT = {
  navy: COLORS.content.primary,
  red: COLORS.red.primary,
  darkRed: COLORS.red.r700,
  white: COLORS.white,
  coral: salmon.DEFAULT,
  rose: salmon[200],
  blush: salmon[100],
  sun: yellow.DEFAULT,
  sand: yellow[300],
  cream: yellow[200],
  sky: blue[100],
  mist: blue[250],
  water: blue[200],
  leaf: lightgreen.DEFAULT,
  meadow: lightgreen[300],
  lawn: lightgreen[200],
  pine: green[700],
  bark: brown.DEFAULT,
} as const;

/**
 * Taken from the table itself, so it follows when an entry changes.
 */
export type Paint = (typeof PAINT)[keyof typeof PAINT];
