import type { Device } from '@/platform/device/device';

/** For tests: loads modules anew, as they are on such a device. `load` has to `require` them. */
export function loadOnDevice<Modules>(facts: Partial<Device>, load: () => Modules): Modules {
  const loaded: Modules[] = [];
  jest.isolateModules(() => {
    require('@/platform/device/device').installDevice(facts);
    loaded.push(load());
  });
  const [modules] = loaded;
  if (!modules) throw new Error('Nothing was loaded.');
  return modules;
}
