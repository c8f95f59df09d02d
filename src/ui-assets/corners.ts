/**
 * Corner sizes that double from 4 to 16, then jump to 100.
 */
export const CORNERS = {
  small: 4,
  medium: 8,
  large: 16,
  round: 100,
} as const;
