/** Whether the search screen has its sheet of filters. */
export const HAS_FILTER_SHEET: boolean = false;
