import type { Foreground } from './foreground';

export const browserForeground: Pick<Foreground, 'onReturn'> = {
  onReturn: (listener) => {
    const tell = () => {
      if (!document.hidden) listener();
    };
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
};
