/** "unavailable" stands for systems that do not ask; there and when "authorized" tracking is allowed. */
export type TrackingStatus = 'authorized' | 'denied' | 'restricted' | 'not-determined' | 'unavailable';

/** What iOS asks people before an app may follow them. */
export type TrackingPermission = {
  getStatus: () => Promise<TrackingStatus>;
  request: () => Promise<TrackingStatus>;
};

export const trackingPermission: TrackingPermission = {
  getStatus: async () => 'unavailable',
  request: async () => 'unavailable',
};

export function installTrackingPermission(adapter: TrackingPermission) {
  Object.assign(trackingPermission, adapter);
}
