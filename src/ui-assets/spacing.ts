/** All distances are steps of a 4-point grid. */
export const SPACING = {
  xxs: 4,
  xs: 8,
  sm: 12,
  md: 16,
  lg: 24,
  xl: 32,
  xxl: 48,
} as const;

/** The smallest area that a finger hits without aiming. */
export const TOUCH_TARGET = 44;
