/** Spread into a style. `card` lies on the page, `floating` hovers over a map, `sheet` covers the page. */
export const SHADOWS = {
  card: { boxShadow: '0 1px 2px rgba(6, 13, 66, 0.06), 0 2px 8px rgba(6, 13, 66, 0.06)' },
  floating: { boxShadow: '0 1px 3px rgba(6, 13, 66, 0.12), 0 4px 16px rgba(6, 13, 66, 0.14)' },
  sheet: { boxShadow: '0 -2px 24px rgba(6, 13, 66, 0.18)' },
} as const;
