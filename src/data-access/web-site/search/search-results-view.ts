export const SearchResultsView = { List: 'list', Map: 'map', Gallery: 'gallery' } as const;
export type SearchResultsView = (typeof SearchResultsView)[keyof typeof SearchResultsView];
