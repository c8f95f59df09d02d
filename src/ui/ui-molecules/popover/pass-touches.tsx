import type { ReactNode } from 'react';
import type { Box } from '@/platform/device/measure-on-page';

export type PassTouchesProps = { anchorBox?: Box; onClose: () => void; children: ReactNode };

/** In a browser, the page below an explanation scrolls and can be pressed. Phones keep touches in the layer that they begin on. */
export function PassTouches({ children }: PassTouchesProps) {
  return children;
}
