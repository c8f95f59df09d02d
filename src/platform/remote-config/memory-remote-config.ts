import type { RemoteConfig, RemoteConfigValues } from './remote-config';

/** Keeps the parameters for this run. Without a source the defaults stand. */
export function createMemoryRemoteConfig(
  fetchValues: () => Promise<RemoteConfigValues> = async () => ({}),
): RemoteConfig {
  let defaults: RemoteConfigValues = {};
  let fetched: RemoteConfigValues = {};
  const getAll = () => ({ ...defaults, ...fetched });
  const getString = (name: string) => String(getAll()[name] ?? '');

  return {
    setDefaults: async (values) => {
      defaults = values;
    },
    fetchAndActivate: async () => {
      const before = JSON.stringify(fetched);
      fetched = await fetchValues();
      return JSON.stringify(fetched) !== before;
    },
    getAll,
    getString,
    getBoolean: (name) => MEANS_TRUE.test(getString(name)),
  };
}

const MEANS_TRUE = /^(1|true|t|yes|y|on)$/i;
