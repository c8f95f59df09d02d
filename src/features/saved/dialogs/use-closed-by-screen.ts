import { useEffect } from 'react';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';

/**
 * For dialogs that belong to no screen. Below them only the app itself goes on to another one: to the home of a message
 * that was tapped, which they would cover.
 */
export function useClosedByScreen(isOpen: boolean, close: () => void) {
  useEffect(() => (isOpen ? navigationRef.addListener('state', close) : undefined), [isOpen, close]);
}
