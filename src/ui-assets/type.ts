/** The app's text sizes, each with the line height that suits it. */
export const TYPE = {
  caption: { fontSize: 10, lineHeight: 14 },
  small: { fontSize: 12, lineHeight: 20 },
  body: { fontSize: 14, lineHeight: 22 },
  lead: { fontSize: 16, lineHeight: 24 },
  title: { fontSize: 20, lineHeight: 28 },
  headline: { fontSize: 24, lineHeight: 32 },
} as const;
