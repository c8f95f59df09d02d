import type { Page } from 'playwright-core';
import type { NavigateArguments } from '../../src/foundation/routes';

/** Closes the app and starts it again. */
export async function restart(page: Page): Promise<void> {
  try {
    await page.reload();
  } catch (error) {
    // A sheet that has just closed takes the browser a step back, and that may end the reload.
    if (!String(error).includes('net::ERR_ABORTED')) throw error;
    await restart(page);
  }
}

/** Opens a route by its name, as the app's services do. */
export function openRoute(page: Page, ...route: NavigateArguments) {
  return callNavigation(page, 'navigate', route);
}

export function goBack(page: Page) {
  return callNavigation(page, 'goBack');
}

export async function currentRoute(page: Page) {
  const route = await callNavigation(page, 'getCurrentRoute');
  return (route as { name: string }).name;
}

type Method = 'navigate' | 'goBack' | 'getCurrentRoute';
type Navigation = { isReady: () => boolean } & Record<Method, (...args: unknown[]) => unknown>;

async function callNavigation(page: Page, method: Method, args: readonly unknown[] = []) {
  const navigation = await page.waitForFunction(findNavigation);
  return navigation.evaluate((ref, [name, values]) => ref?.[name](...values), [method, args] as const);
}

/** The app has no addresses to type, so this looks among the components on the page for what navigates. */
function findNavigation() {
  type Component = { ref?: Partial<Navigation>; child?: Component; sibling?: Component };
  const root = document.getElementById('root') as unknown as Record<string, Component>;
  const key = Object.keys(root).find((name) => name.startsWith('__reactContainer$'));
  const waiting = key ? [root[key]] : [];
  while (waiting.length > 0) {
    const component = waiting.pop();
    if (component?.ref?.isReady?.()) return component.ref as Navigation;
    if (component) waiting.push(component.sibling, component.child);
  }
  return undefined;
}
