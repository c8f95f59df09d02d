export {
  combineSearchSuggestionAndFilters,
  getZipCodeFromSearchName,
} from './combine-search-suggestion-and-filters';
export { filterFormatter } from './filter-formatter';
export {
  buildYearSteps,
  floorSteps,
  levelSteps,
  roomsSteps,
  roomsStepsHighest,
  soldYearSteps,
} from './filter-steps';
export { printSimpleFilterList } from './print-simple-filter-list';
