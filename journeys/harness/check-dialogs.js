// Runs in the browser beside the app and after axe-core. Every sheet and dialog that a journey opens is checked once it
// has come to rest; what keeps somebody with a screen reader or keyboard out becomes an error in the console.
const LOOK_EVERY_MS = 400;
const checked = new WeakSet();
let seenBefore = [];
// One after the other, as axe-core wants it.
let checks = Promise.resolve();

setInterval(() => {
  const open = [...document.querySelectorAll('[role=dialog], [role=alertdialog]')];
  const resting = open.filter((dialog) => seenBefore.includes(dialog) && !checked.has(dialog));
  seenBefore = open;
  for (const dialog of resting) {
    checked.add(dialog);
    findBarriers(dialog).then((barriers) => barriers.map((barrier) => console.error(barrier)));
  }
}, LOOK_EVERY_MS);

// Journeys call it for whole pages.
window.findBarriers = findBarriers;

function findBarriers(place) {
  const found = checks.then(() => check(place));
  checks = found.then(inNextTask, inNextTask);
  return found;
}

/** Until then the browser may forget what it is about to tell a journey, should it clear up its memory. */
function inNextTask() {
  return new Promise((resolve) => setTimeout(resolve));
}

async function check(place) {
  // While others were checked, it may have been closed.
  if (!place.isConnected) return [];
  const { violations } = await axe.run(place, {
    rules: {
      // Some colours of the portal are given, and too weak for it.
      'color-contrast': { enabled: false },
      // It runs the lines of a card together to one word. `findUnspoken` looks at each by itself.
      'label-content-name-mismatch': { enabled: false },
    },
    resultTypes: ['violations'],
  });
  return [
    ...violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html.slice(0, 300)}`)),
    ...findUnspoken(place),
  ];
}

/** Words that are seen on a control but missing in its name: who speaks to the phone says what is seen. */
function findUnspoken(place) {
  const CONTROL = '[role=button], [role=link], [role=tab], [role=checkbox], [role=radio], [role=switch]';
  return [...place.querySelectorAll(CONTROL)].flatMap((control) => {
    const name = wordsOf(control.ariaLabel);
    if (!name) return [];
    return (
      [...control.querySelectorAll('[dir=auto]')]
        .filter((text) => text.closest(CONTROL) === control && text.checkVisibility())
        // A badge has no room for all of its number, and a description is read on the page that the card opens.
        .filter(({ textContent }) => /\p{L}/u.test(textContent) && textContent.length < 100)
        .filter((text) => !name.includes(wordsOf(text.textContent)))
        .map((text) => `“${text.textContent}” is missing in the name “${control.ariaLabel}”`)
    );
  });
}

function wordsOf(text) {
  return (
    (text ?? '')
      .toLowerCase()
      .match(/[\p{L}\p{N}]+/gu)
      ?.join(' ') ?? ''
  );
}
