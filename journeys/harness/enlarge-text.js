// Runs in the browser, before the app: texts are as large as on a phone whose owner set them to one and a half times
// the usual. Browsers have no such setting that an app could hear of.
const SCALE = 1.5;
const enlarged = new WeakMap();

new MutationObserver((changes) => {
  for (const { target, addedNodes } of changes) {
    enlarge(target);
    for (const node of addedNodes) {
      if (!(node instanceof HTMLElement)) continue;
      enlarge(node);
      for (const inside of node.querySelectorAll('[style]')) enlarge(inside);
    }
  }
}).observe(document, { subtree: true, childList: true, attributes: true, attributeFilter: ['style'] });

function enlarge(element) {
  // Letters in drawings are part of the drawing.
  if (!(element instanceof HTMLElement)) return;
  const { style } = element;
  if (!style?.fontSize || enlarged.get(element) === sizesOf(style)) return;
  const scale = Math.min(SCALE, largestScale(element));
  for (const size of ['fontSize', 'lineHeight']) {
    if (style[size].endsWith('px')) style[size] = `${Number.parseFloat(style[size]) * scale}px`;
  }
  enlarged.set(element, sizesOf(style));
}

function sizesOf({ fontSize, lineHeight }) {
  return `${fontSize} ${lineHeight}`;
}

/** What the component around a text allows on phones. */
function largestScale(element) {
  const key = Object.keys(element).find((name) => name.startsWith('__reactFiber$'));
  for (let component = element[key]; component; component = component.return) {
    const { allowFontScaling, maxFontSizeMultiplier } = component.memoizedProps ?? {};
    if (allowFontScaling === false) return 1;
    if (maxFontSizeMultiplier) return maxFontSizeMultiplier;
  }
  return SCALE;
}
