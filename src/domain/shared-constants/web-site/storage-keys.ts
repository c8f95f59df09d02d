export const FAVORITES_TOGGLE_PAGE_LINK_STORAGE_KEY = 'favorite_case_toggle_page';
export const RESULTS_SCROLL_POSITION_STORAGE_KEY = 'kv_results_scroll_position';
