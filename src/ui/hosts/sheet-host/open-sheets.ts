import type { ReactNode } from 'react';
import { createStore } from '@/state/entity-store';

/**
 * `bottom` rises from the lower edge, `right` comes in from the side, `center` appears in the middle, and `full`
 * appears over the whole window.
 */
type Placement = 'bottom' | 'right' | 'center' | 'full';

export type OpenSheet = {
  id: string;
  /** What screen readers call it. */
  label: string;
  placement: Placement;
  content: ReactNode;
  /** On its way out: it can be seen, but no longer used. */
  isLeaving: boolean;
  /** Another screen covers the one that it belongs to. It comes back as it was, with all that was typed into it. */
  isWaiting?: boolean;
  /** The back button, the Escape key and a pull ask for this. Without it, only the content leads out. */
  onClose?: () => void;
  onBackdropPress?: () => void;
  /** A finger can pull it down, out of the way. */
  canBePulled?: boolean;
};

/** Everything that lies over the navigator, from the lowest to the uppermost. */
export const openSheets = createStore<object, OpenSheet>({ name: 'openSheets', initialState: {} });
