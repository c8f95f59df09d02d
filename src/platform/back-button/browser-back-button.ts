import type { BackButton } from './back-button';

/**
 * The browser's Back is the phone's back button: it closes what is open, then leads to the screen before. The
 * Escape key only closes what is open, and screens that lie over another one as a sheet does.
 */
export function createBrowserBackButton(): BackButton {
  const listeners: { listen: () => boolean }[] = [];
  let screensBehind = 0;
  let goBack = () => {};
  let isLayer = false;
  const press = () => listeners.findLast(({ listen }) => listen()) !== undefined;

  // At the window, so that a popover that closes on this key can keep it to itself.
  window.addEventListener('keyup', ({ key }) => {
    if (key === 'Escape' && !press() && isLayer) goBack();
  });

  const markBack = createBackMark();

  // The browser only tells of Back when there is an entry of its own to go back to. So there is one for each step.
  let entries = entriesBehind(history.state);
  let isCatchingUp = false;
  const catchUp = () => {
    if (isCatchingUp) return;
    const steps = screensBehind + listeners.length;
    while (entries < steps) {
      entries += 1;
      history.pushState({ entriesBehind: entries }, '');
    }
    if (entries > steps) {
      isCatchingUp = true;
      history.go(steps - entries);
    }
  };
  // Only once everything has settled: one sheet often takes the place of another.
  const catchUpSoon = () => setTimeout(catchUp);

  window.addEventListener('popstate', ({ state }) => {
    const isBack = !isCatchingUp && entriesBehind(state) < entries;
    entries = entriesBehind(state);
    isCatchingUp = false;
    if (isBack) markBack();
    if (isBack && !press()) goBack();
    catchUpSoon();
  });

  return {
    onPress: (listen) => {
      const entry = { listen };
      listeners.push(entry);
      catchUpSoon();
      return () => {
        listeners.splice(listeners.indexOf(entry), 1);
        catchUpSoon();
      };
    },
    followScreens: (countBehind, back, isInFrontAsLayer) => {
      screensBehind = countBehind;
      goBack = back;
      isLayer = isInFrontAsLayer;
      catchUpSoon();
    },
  };
}

/**
 * Browsers take people who typed last for some who move by keys, also after Back or the key that ends a field, and would draw a
 * ring around what then has the focus. Marks the page as one without rings until the next key, and gives what does so after
 * Back. Alt or Command makes a key that goes back.
 */
function createBackMark() {
  const page = document.documentElement;
  let isByKeys = false;
  const follow = ({ altKey, metaKey, key, target }: KeyboardEvent) => {
    isByKeys = altKey || metaKey;
    page.toggleAttribute('data-without-rings', key === 'Enter' && target instanceof HTMLInputElement);
  };
  // Also where something else keeps the key to itself.
  window.addEventListener('keydown', follow, true);
  return () => page.toggleAttribute('data-without-rings', !isByKeys);
}

/** A page that is loaded anew finds the entries of its earlier life. */
function entriesBehind(state: { entriesBehind?: number } | null) {
  return state?.entriesBehind ?? 0;
}
