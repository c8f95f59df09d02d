/**
 * What is typed next takes the place of the text. Browsers put the caret somewhere after a press has given the field the
 * focus, so this has to wait. But a busy browser lets keys in first: then it is done for the first of them, as later on the
 * next one would wipe out what they have typed.
 */
export function selectText(field: HTMLInputElement): void {
  const waiting = new AbortController();
  const select = () => {
    clearTimeout(timer);
    waiting.abort();
    if (document.activeElement === field) field.select();
  };
  const timer = setTimeout(select);
  // Some keyboards on the screen, and dictation, tell of no key.
  for (const type of ['keydown', 'beforeinput']) {
    field.addEventListener(type, select, { signal: waiting.signal });
  }
}
