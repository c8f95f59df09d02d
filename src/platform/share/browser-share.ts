import { browserAlert } from '../alert/browser-alert';
import type { Share } from './share';

export const browserShare: Share = async ({ message }) => {
  if (navigator.share) {
    await navigator.share({ text: message }).catch((error) => {
      if (error.name !== 'AbortError') throw error;
    });
  } else {
    await navigator.clipboard.writeText(message);
    browserAlert('Linket er kopieret', message);
  }
};
