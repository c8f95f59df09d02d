import { createMemoryRemoteConfig } from './memory-remote-config';

export type RemoteConfigValues = Readonly<Record<string, string | boolean>>;

/** Parameters that can be changed without a new version of the app. */
export type RemoteConfig = {
  /** What holds until there is a fetched value. */
  setDefaults: (defaults: RemoteConfigValues) => Promise<void>;
  /** Tells if anything new was fetched. */
  fetchAndActivate: () => Promise<boolean>;
  getAll: () => RemoteConfigValues;
  /** An unknown parameter is an empty text. */
  getString: (name: string) => string;
  /** An unknown parameter is false. */
  getBoolean: (name: string) => boolean;
};

export const remoteConfig: RemoteConfig = createMemoryRemoteConfig();

export function installRemoteConfig(adapter: RemoteConfig) {
  Object.assign(remoteConfig, adapter);
}
