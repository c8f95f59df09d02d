import {
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { PermissionsAndroid, Platform } from 'react-native';
import type { PermissionStatus, Permissions } from './permissions';

const NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';
const FIRST_ANDROID_THAT_ASKS = 33;

export const phonePermissions: Permissions = {
  check: async (permission) => {
    if (permission !== 'post-notifications') return toStatus(await getForegroundPermissionsAsync());
    if (!asksForNotifications()) return 'granted';
    return (await PermissionsAndroid.check(NOTIFICATIONS)) ? 'granted' : 'denied';
  },
  request: async (permission) => {
    if (permission !== 'post-notifications') return toStatus(await requestForegroundPermissionsAsync());
    if (!asksForNotifications()) return 'granted';
    const answer = await PermissionsAndroid.request(NOTIFICATIONS);
    return answer === 'never_ask_again' ? 'blocked' : answer;
  },
};

function asksForNotifications() {
  return Platform.OS === 'android' && Platform.Version >= FIRST_ANDROID_THAT_ASKS;
}

function toStatus({ granted, canAskAgain }: LocationPermissionResponse): PermissionStatus {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
