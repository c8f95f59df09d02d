/** What a presentation page shows: a home for sale, at auction, not for sale, to let or coming soon. */
export const PresentationTheme = {
  OnMarket: 'on-market',
  Foreclosure: 'foreclosure',
  OffMarket: 'off-market',
  Rental: 'rental',
  Preview: 'preview',
} as const;
export type PresentationTheme = (typeof PresentationTheme)[keyof typeof PresentationTheme];
