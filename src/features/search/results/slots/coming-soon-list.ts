/** Whether the results can be those that come soon. Apart from the lists, which show the banner that asks. */
export const HAS_COMING_SOON_LIST: boolean = false;
