export const SearchType = { onMarket: 'on-market', offMarket: 'off-market' } as const;
export type SearchType = (typeof SearchType)[keyof typeof SearchType];
