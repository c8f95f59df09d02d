import type { Page } from 'playwright-core';
import type { NavigateArguments } from '../../src/foundation/routes';

/**
 * Opens a route by its name, as the app's services do. The app has no addresses to type, so this finds the
 * navigation container among the components that React drew.
 */
export async function openRoute(page: Page, ...route: NavigateArguments) {
  await page.evaluate((navigateArguments) => {
    type Component = {
      ref?: { isReady?: () => boolean; navigate: (...args: unknown[]) => void };
      child?: Component;
      sibling?: Component;
    };
    const root = document.getElementById('root') as unknown as Record<string, Component>;
    const key = Object.keys(root).find((name) => name.startsWith('__reactContainer$'));
    const waiting = key ? [root[key]] : [];
    while (waiting.length > 0) {
      const component = waiting.pop();
      if (component?.ref?.isReady?.()) return component.ref.navigate(...navigateArguments);
      if (component) waiting.push(component.sibling, component.child);
    }
    throw new Error('The navigation container is not there');
  }, route);
}
