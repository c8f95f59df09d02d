import {
  fetchAndActivate,
  getAll,
  getBoolean,
  getRemoteConfig,
  getString,
} from '@react-native-firebase/remote-config';
import type { RemoteConfig } from './remote-config';

export function createPhoneRemoteConfig(): RemoteConfig {
  const remoteConfig = getRemoteConfig();
  return {
    setDefaults: async (defaults) => {
      remoteConfig.defaultConfig = { ...defaults };
    },
    fetchAndActivate: () => fetchAndActivate(remoteConfig),
    getAll: () =>
      Object.fromEntries(
        Object.entries(getAll(remoteConfig)).map(([name, value]) => [name, value.asString()]),
      ),
    getString: (name) => getString(remoteConfig, name),
    getBoolean: (name) => getBoolean(remoteConfig, name),
  };
}
