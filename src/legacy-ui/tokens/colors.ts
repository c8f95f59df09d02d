/*
 * Gives the older components short names for the shared theme colours, plus two values written out
 * here that do not come from the theme.
 */
import { COLORS } from '@/ui-assets/colors';

const { theme } = COLORS;

export const colors = {
  brightGreen: theme.green.DEFAULT,
  lightGreen: theme.green[100],
  red: theme.red.DEFAULT,
  pink: theme.red[100],
  whiteBackground: theme.white,
  grayBackground: '#f8f8f8',
  grays: theme.gray,
  lightGray: theme.lightgray[400],
  darkGray: theme.gray.DEFAULT,
  blackText: theme.gray[800],
  black: theme.black,
  white: theme.white,
  facebook: '#4267B2',
  theme,
} as const;
