import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';
import type { ProtectedStorage } from './token-storage';

// A push message has the app fetch the user's news also while the phone is locked.
const OPTIONS = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const phoneProtectedStorage: ProtectedStorage = {
  getItem: (key) => getItemAsync(key, OPTIONS),
  setItem: (key, value) => setItemAsync(key, value, OPTIONS),
  removeItem: (key) => deleteItemAsync(key, OPTIONS),
};
