import type { Foreground } from './foreground';

export const browserForeground: Pick<Foreground, 'onReturn' | 'onLeave'> = {
  onReturn: (listener) => onVisibility(false, listener),
  onLeave: (listener) => onVisibility(true, listener),
};

function onVisibility(hidden: boolean, listener: () => void) {
  const tell = () => {
    if (document.hidden === hidden) listener();
  };
  document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
}
