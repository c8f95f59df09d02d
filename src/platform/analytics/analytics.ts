import { createMemoryAnalytics } from './memory-analytics';

export type AnalyticsParameters = Readonly<Record<string, unknown>>;

/** Every operation may fail. */
export type Analytics = {
  logEvent: (name: string, parameters?: AnalyticsParameters) => Promise<void>;
  setUserId: (id: string | null) => Promise<void>;
  setUserProperties: (properties: Readonly<Record<string, string | null>>) => Promise<void>;
  /** Parameters that every later event carries. */
  setDefaultEventParameters: (parameters?: AnalyticsParameters) => Promise<void>;
};

export const analytics: Analytics = createMemoryAnalytics();

export function installAnalytics(adapter: Analytics) {
  Object.assign(analytics, adapter);
}
