/** A tablet shows the list as a column, beside the map where there is one. */
export const LIST_WIDTH_ON_TABLET = 375;
