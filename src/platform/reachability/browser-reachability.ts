import type { Reachability } from './reachability';

export const browserReachability: Reachability = {
  fetch: async () => ({ isInternetReachable: navigator.onLine }),
  onReturn: (listener) => {
    window.addEventListener('online', listener);
    return () => window.removeEventListener('online', listener);
  },
};
