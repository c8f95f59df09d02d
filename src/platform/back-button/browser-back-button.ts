import type { BackButton } from './back-button';

/** In a browser people leave a sheet with the Escape key. */
export function createBrowserBackButton(): BackButton {
  const listeners: { listen: () => boolean }[] = [];
  // At the window, so that a popover that closes on this key can keep it to itself.
  window.addEventListener('keyup', ({ key }) => {
    if (key === 'Escape') listeners.findLast(({ listen }) => listen());
  });
  return {
    onPress: (listen) => {
      const entry = { listen };
      listeners.push(entry);
      return () => {
        listeners.splice(listeners.indexOf(entry), 1);
      };
    },
  };
}
