import { createMemoryPermissions } from './memory-permissions';

/** Notifications and the fine location are asked for on Android, the location in use on iOS. */
export type Permission = 'post-notifications' | 'fine-location' | 'location-when-in-use';

/** "denied" can be asked for again, "blocked" only be changed in the system's settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export type Permissions = {
  check: (permission: Permission) => Promise<PermissionStatus>;
  request: (permission: Permission) => Promise<PermissionStatus>;
};

export const permissions: Permissions = createMemoryPermissions();

export function installPermissions(adapter: Permissions) {
  Object.assign(permissions, adapter);
}
