/*
 * Sends a search_tool event for each map tool, told apart by its type.
 */
import { logEvent } from '@/foundation/mobile-hooks/analytics-hooks/analytics-events';

/** Tells of the map's tools being used. */
export function useMapAnalytics() {
  return operations;
}

/**
 * Made once outside the hook, so the functions stay the same from render to render.
 */
const operations = {
  trackDrawArea() {
    logEvent('search_tool', { type: 'draw area switch' });
  },
  trackMapMode(variation: string) {
    logEvent('search_tool', { type: 'satellite switch', variation });
  },
  trackGoToMe() {
    logEvent('search_tool', { type: 'location switch' });
  },
};
