import {
  getAnalytics,
  logEvent,
  setDefaultEventParameters,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import type { Analytics } from './analytics';

export function createPhoneAnalytics(): Analytics {
  const analytics = getAnalytics();
  return {
    logEvent: async (name, parameters) => logEvent(analytics, name, parameters),
    setUserId: (id) => setUserId(analytics, id),
    setUserProperties: (properties) => setUserProperties(analytics, properties),
    setDefaultEventParameters: (parameters) => setDefaultEventParameters(analytics, parameters),
  };
}
