/** One chosen place, as a chip in the search field or as a pick from the suggestions. */
export type SearchTag = { groupName: string; itemName: string; slug?: string };
