import {
  getTrackingPermissionsAsync,
  isAvailable,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type { TrackingPermission, TrackingStatus } from './tracking-permission';

export const phoneTrackingPermission: TrackingPermission = {
  getStatus: async () => (isAvailable() ? toStatus(await getTrackingPermissionsAsync()) : 'unavailable'),
  request: async () => (isAvailable() ? toStatus(await requestTrackingPermissionsAsync()) : 'unavailable'),
};

function toStatus({ granted, status, canAskAgain }: PermissionResponse): TrackingStatus {
  if (granted) return 'authorized';
  return status === 'undetermined' && canAskAgain ? 'not-determined' : 'denied';
}
