import { useEffect, useState } from 'react';
import { type AnalyticsParams, logEvent, loggedInEvent, logTabRoute } from './analytics-events';

type InitialEvent = { content: string; params: AnalyticsParams };

const operations = { logEvent, loggedInEvent, logTabRoute };

/** Sends events; the initial one once, when the component first shows. */
export function useAnalytics(initialEvent?: InitialEvent) {
  const [firstEvent] = useState(initialEvent);

  useEffect(() => {
    if (firstEvent) logEvent(firstEvent.content, firstEvent.params);
  }, [firstEvent]);

  return operations;
}
