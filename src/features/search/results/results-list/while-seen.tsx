import { memo, type ReactNode, useDeferredValue } from 'react';

type WhileSeenProps = { isSeen: boolean; children: ReactNode };

/**
 * Draws many cards only for those who see them, and lets a touch go first. What changes meanwhile shows as soon as they
 * are seen again.
 */
export const WhileSeen = memo(
  function WhileSeen({ children }: WhileSeenProps) {
    return useDeferredValue(children);
  },
  (_before, { isSeen }) => !isSeen,
);
