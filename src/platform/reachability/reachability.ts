export type Reachability = {
  /** `isInternetReachable` is null while the system does not know. */
  fetch: () => Promise<{ isInternetReachable: boolean | null }>;
};

export const reachability: Reachability = { fetch: async () => ({ isInternetReachable: true }) };

export function installReachability(adapter: Reachability) {
  Object.assign(reachability, adapter);
}
