export {
  buildYearSteps,
  floorSteps,
  levelSteps,
  roomsSteps,
  roomsStepsHighest,
  soldYearSteps,
} from '@/foundation/mobile-hooks/filter-steps';
export {
  combineSearchSuggestionAndFilters,
  getZipCodeFromSearchName,
} from './combine-search-suggestion-and-filters';
export { filterFormatter } from './filter-formatter';
export { printSimpleFilterList } from './print-simple-filter-list';
