/**
 * Whether the maps of homes for sale and for rent are there. A tablet then shows them beside the list, and the list
 * holds what the map shows. Until then it searches and fills the screen by itself. Apart from the maps, which import
 * the search that asks.
 */
export const HAS_RESULTS_MAPS: boolean = false;
