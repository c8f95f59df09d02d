import { navigate } from '@/foundation/mobile-app-state/navigation-ref';
import type { TabRoutes } from '@/foundation/routes';

/**
 * Shows the results of a search that has just been asked for. Its request leaves first: a slow phone is busy for a while
 * with opening the screen, and the homes are on their way by then.
 * From another tab, the way back leads there.
 */
export function openResults(tab?: keyof TabRoutes): void {
  setTimeout(() => navigate('SearchResults', tab && { openedFrom: tab }));
}
