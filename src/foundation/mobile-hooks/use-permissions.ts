import { alert } from '@/platform/alert/alert';
import { links } from '@/platform/links/links';
import { type PermissionStatus, permissions } from '@/platform/permissions/permissions';
import { isIOS } from '../mobile-utils/platform-flags';

type Callback = () => void;

export function usePermissions() {
  return { checkLocationPermissions };
}

/** Ends with exactly one of the two calls, whatever people and their device answer. */
export async function checkLocationPermissions(
  onGranted: Callback,
  onDismiss: Callback = () => console.log('Location prompt dismissed'),
): Promise<void> {
  const status = await getLocationPermission();
  if (status === 'granted') onGranted();
  else if (status === 'blocked') explainBlockedLocation(onDismiss);
  else onDismiss();
}

/** Asks for it unless the answer is known. */
export async function getLocationPermission(): Promise<PermissionStatus | 'refused'> {
  const permission = isIOS ? 'location-when-in-use' : 'fine-location';
  try {
    const status = await permissions.check(permission);
    if (status === 'granted' || status === 'blocked') return status;
    const answer = await permissions.request(permission);
    if (answer === 'granted') return answer;
    console.warn('Permissions result:', answer);
  } catch (error) {
    console.warn('Failed to get the permission to use the location due to:', error);
  }
  // Whoever has just said no needs no dialog about it.
  return 'refused';
}

function explainBlockedLocation(onDismiss: Callback) {
  const openSettings = () => {
    links.openSettings().catch((error) => console.warn('Failed to open the settings due to:', error));
    onDismiss();
  };
  alert(
    'Lokalitet er slået fra',
    'Vi skal have adgang til din lokalitet, hvis du vil bruge denne funktion.',
    [
      { text: 'Gå til indsillinger', onPress: openSettings },
      { text: 'Ikke nu', onPress: onDismiss },
    ],
    { cancelable: true, onDismiss },
  );
}
