import { type ReactNode, use, useEffect, useId, useLayoutEffect } from 'react';
import { addEntities, deleteEntities, upsertEntities } from '@/state/entity-store';
import { IsOnScreen } from '../is-on-screen';
import { type OpenSheet, openSheets } from './open-sheets';

type OverlayProps = Omit<OpenSheet, 'id' | 'content' | 'isLeaving' | 'isWaiting'> & {
  isVisible: boolean;
  children: ReactNode;
};

/**
 * Shows its children in the sheet host, above everything else on the screen, wherever it stands itself. It never
 * closes by itself: whoever shows it hears of each wish to close it, and decides. While another screen covers the one
 * that it belongs to, it waits out of sight: a message that is tapped opens a home over everything.
 */
export function Overlay({ isVisible, children, ...sheet }: OverlayProps) {
  const id = useId();
  const isOnScreen = use(IsOnScreen);

  useLayoutEffect(() => {
    if (isVisible && isOnScreen)
      openSheets.update(addEntities({ ...sheet, id, content: children, isLeaving: false, isWaiting: false }));
    else leave(id, isVisible);
  });
  useEffect(() => () => leave(id), [id]);

  return null;
}

/** The host takes it away once it is out of sight, unless it waits there. */
function leave(id: string, isWaiting = false) {
  const sheet = openSheets.getEntity(id);
  if (sheet && (!sheet.isLeaving || sheet.isWaiting !== isWaiting)) {
    openSheets.update(upsertEntities({ id, isLeaving: true, isWaiting }));
  }
}

/** It can't be drawn, and must not keep people from what lies below it. */
export function dropSheet({ id, onClose }: OpenSheet) {
  openSheets.update(deleteEntities(id));
  onClose?.();
}

export function removeSheet(id: string) {
  if (openSheets.getEntity(id)?.isLeaving) openSheets.update(deleteEntities(id));
}
