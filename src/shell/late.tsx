import { type ComponentType, lazy } from 'react';
import { filter, firstValueFrom, skipWhile } from 'rxjs';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { navigateWhenReady } from '@/foundation/mobile-app-state/when-navigation-ready';
import type { RouteName } from '@/foundation/routes';
import { reachability } from '@/platform/reachability/reachability';

/** By then people see that it has failed, and may try again. */
const FAILURE_SHOWN_MS = 500;
const NO_INTERNET = 'no-internet' satisfies RouteName;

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
    await navigateWhenReady(navigationRef, NO_INTERNET);
    await isClosed(NO_INTERNET);
    // People may have tried again without a connection. Then this fails too, and leads them back.
    return load();
  }
}

function isClosed(screen: RouteName) {
  const isInFront = (name?: string) => name === screen;
  return firstValueFrom(
    appQuery.currentScreen$.pipe(
      skipWhile((name) => !isInFront(name)),
      filter((name) => !isInFront(name)),
    ),
  );
}
