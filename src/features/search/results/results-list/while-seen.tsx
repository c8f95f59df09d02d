import { memo, type ReactNode } from 'react';

type WhileSeenProps = { isSeen: boolean; children: ReactNode };

/**
 * Draws many cards only for those who see them. What changes meanwhile shows as soon as they are seen again. Always at
 * once, never as a deferred value: the list breaks when React begins to draw longer data and then goes back to the old.
 */
export const WhileSeen = memo(
  function WhileSeen({ children }: WhileSeenProps) {
    return children;
  },
  (_before, { isSeen }) => !isSeen,
);
