/**
 * Where carousels and advertisements stand in a list of results: after the result at the start position, counted
 * from 1, and from there on after every so many results as the divisor says. The end is added to a position when
 * the groups before it are counted.
 */
export const CASE_PREVIEWS_POSITION_START = 5;
export const MOBILE_CASE_PREVIEWS_POSITION_START = 10;
export const CASE_PREVIEWS_POSITION_DIVISOR = 10;
export const CASE_PREVIEWS_POSITION_END = 3;
export const CASE_PREVIEWS_MAX_GROUP_SIZE = 4;

export const HIGHLIGHTED_CASES_POSITION_START = 2;
export const MOBILE_HIGHLIGHTED_CASES_POSITION_START = 5;
export const HIGHLIGHTED_CASES_POSITION_DIVISOR = 10;
export const HIGHLIGHTED_CASES_POSITION_END = 3;
export const HIGHLIGHTED_CASES_MAX_GROUP_SIZE = 4;

export const CASES_LIST_VIEW_AD_STATIC_POSITIONS: readonly number[] = [2, 5];
export const CASES_LIST_VIEW_AD_POSITION_DIVISOR = 10;
export const CASES_GALLERY_VIEW_AD_STATIC_POSITIONS: readonly number[] = [3];
export const CASES_GALLERY_VIEW_AD_POSITION_DIVISOR = 9;
export const RENTALS_LIST_VIEW_AD_POSITION_DIVISOR = 5;
export const SOLD_ADDRESSES_LIST_VIEW_AD_POSITION_DIVISOR = 5;
