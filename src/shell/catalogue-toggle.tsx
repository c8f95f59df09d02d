import { type ReactNode, useEffect } from 'react';

/** Where a debugging bridge listens on the developer's own machine. */
export const DEFAULT_DEV_BRIDGE_WS_URI = 'ws://localhost:9090';

/** Shows the app, and in development lets a debugging bridge know of it. */
export function CatalogueToggle({ children }: { children: ReactNode }) {
  useEffect(() => {
    // A browser complains of a bridge that isn't there.
    if (__DEV__ && typeof document === 'undefined') new WebSocket(DEFAULT_DEV_BRIDGE_WS_URI);
  }, []);
  return children;
}
