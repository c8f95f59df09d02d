import { useEffect } from 'react';
import { type PushMessage, push } from '@/platform/push/push';
import type { NavigationRef } from '../../mobile-app-state/when-navigation-ready';
import { openFromNotification } from './open-from-notification';
import { registerDevice } from './register-device';

const LONGEST_WAIT_MS = 3000;

type Options = {
  navigationRef?: NavigationRef;
  /** Is told false when the notification that started the app, if any, has been seen to. */
  setIsLoadingInternal: (isLoading: boolean) => void;
};

/** Receives push messages for as long as the app runs. */
export function useNotificationsHandler({ navigationRef, setIsLoadingInternal }: Options) {
  useEffect(() => {
    const endWaiting = () => setIsLoadingInternal(false);
    const open = (message: PushMessage | null) =>
      openFromNotification(message, navigationRef)
        .catch((error) => console.warn('Failed to open a notification due to:', error))
        .finally(endWaiting);

    registerDevice();
    push.getInitialNotification().then(open, (error) => {
      console.warn('Failed to get the notification that started the app due to:', error);
      endWaiting();
    });
    // The app waits behind its splash for the answer. Should it come later, it still opens its page.
    const patience = setTimeout(endWaiting, LONGEST_WAIT_MS);

    const stopOpened = push.onNotificationOpened(open);
    const stopReceived = push.onMessage((message) =>
      console.log('[useNotificationsHandler] Message handled in the foreground! ', JSON.stringify(message)),
    );
    return () => {
      clearTimeout(patience);
      stopOpened();
      stopReceived();
    };
  }, [navigationRef, setIsLoadingInternal]);
}
