import { type ComponentType, lazy } from 'react';
import { navigate } from '@/foundation/mobile-app-state/navigation-ref';
import { reachability } from '@/platform/reachability/reachability';

/** By then people see that it has failed, and may try again. */
const FAILURE_SHOWN_MS = 500;

/** A screen whose code is loaded when it is first shown. */
export function late<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const create = () =>
    lazy(async () => {
      try {
        return { default: await loadOnceConnected(load) };
      } catch (error) {
        // React would never load it again.
        setTimeout(() => {
          Screen = create();
        }, FAILURE_SHOWN_MS);
        throw error;
      }
    });
  let Screen = create();
  return (props: Props) => <Screen {...props} />;
}

async function loadOnceConnected<Code>(load: () => Promise<Code>): Promise<Code> {
  try {
    return await load();
  } catch (error) {
    const { isInternetReachable } = await reachability.fetch();
    if (isInternetReachable !== false) throw error;
    const returned = new Promise<void>((resolve) => {
      const stop = reachability.onReturn(() => {
        stop();
        resolve();
      });
    });
    navigate('no-internet');
    await returned;
    return loadOnceConnected(load);
  }
}
