import { browserLocation } from '../location/browser-location';
import { LOCATION_ERROR, LocationError } from '../location/location';
import type { PermissionStatus, Permissions } from './permissions';

const STATUS: Record<PermissionState | 'default', PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  default: 'denied',
  denied: 'blocked',
};

export const browserPermissions: Permissions = {
  check: async (permission) => {
    if (permission === 'post-notifications') return checkNotifications();
    if (!('geolocation' in navigator)) return 'unavailable';
    const { state } = await navigator.permissions.query({ name: 'geolocation' });
    return STATUS[state];
  },
  request: async (permission) => {
    if (permission === 'post-notifications') {
      if ('Notification' in window) await Notification.requestPermission();
      return checkNotifications();
    }
    if (!('geolocation' in navigator)) return 'unavailable';
    // A browser asks only when a page wants to know the position.
    try {
      await browserLocation.getCurrentPosition();
      return 'granted';
    } catch (error) {
      const isRefused = error instanceof LocationError && error.code === LOCATION_ERROR.refused;
      return isRefused ? 'blocked' : 'granted';
    }
  },
};

function checkNotifications() {
  return 'Notification' in window ? STATUS[Notification.permission] : 'unavailable';
}
