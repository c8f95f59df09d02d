/** What a square metre was sold for in one month. */
export type MarketChartPoint = {
  /** In kroner. */
  value: number;
  /** The first day of the month, as YYYY-MM-DD. */
  period: string;
};
