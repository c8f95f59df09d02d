import { type PermissionStatus, permissions } from '@/platform/permissions/permissions';

export function checkAndroidNotificationPermission(): Promise<PermissionStatus> {
  return permissions.check('post-notifications');
}

export function requestAndroidNotificationPermission(): Promise<PermissionStatus> {
  return permissions.request('post-notifications');
}
