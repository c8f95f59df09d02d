import type { Analytics, AnalyticsParameters } from './analytics';

type Options = { onEvent?: (name: string, parameters?: AnalyticsParameters) => void };

/** Sends nothing. */
export function createMemoryAnalytics({ onEvent }: Options = {}): Analytics {
  return {
    logEvent: async (name, parameters) => onEvent?.(name, parameters),
    setUserId: async () => {},
    setUserProperties: async () => {},
    setDefaultEventParameters: async () => {},
  };
}
