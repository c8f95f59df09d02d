import { browserAlert } from '../alert/browser-alert';
import type { Share } from './share';

/** Browsers without a share sheet get the text on their clipboard, and those without one see it. */
export const browserShare: Share = async ({ message }) => {
  if (await hasShareSheetDone(message)) return;
  const isCopied = await navigator.clipboard?.writeText(message).then(
    () => true,
    () => false,
  );
  browserAlert(isCopied ? 'Linket er kopieret' : 'Her er linket', message);
};

async function hasShareSheetDone(text: string) {
  try {
    await navigator.share({ text });
    return true;
  } catch (error) {
    // Whoever closes it wants nothing else either. Any other failure means that there is none to be had.
    return error instanceof DOMException && error.name === 'AbortError';
  }
}
