export { AdjustListSearchNudge } from './adjust-list-search-nudge';
