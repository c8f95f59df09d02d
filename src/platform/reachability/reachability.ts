export type Reachability = {
  /** `isInternetReachable` is null while the system does not know. */
  fetch: () => Promise<{ isInternetReachable: boolean | null }>;
  /** Calls whenever a connection that was lost is there again. */
  onReturn: (listener: () => void) => () => void;
};

export const reachability: Reachability = {
  fetch: async () => ({ isInternetReachable: true }),
  onReturn: () => () => {},
};

export function installReachability(adapter: Partial<Reachability>) {
  Object.assign(reachability, adapter);
}
