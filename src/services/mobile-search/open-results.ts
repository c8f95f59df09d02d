import { navigate } from '@/foundation/mobile-app-state/navigation-ref';

/**
 * Shows the results of a search that has just been asked for. Its request leaves first: a slow phone is busy for a while
 * with opening the screen, and the homes are on their way by then.
 */
export function openResults(): void {
  setTimeout(() => navigate('SearchResults'));
}
