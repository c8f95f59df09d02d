/** People whose hands are slow take about this long for both taps of a double tap. */
export const DOUBLE_TAP_MS = 400;

let pressMadeAt = Number.NEGATIVE_INFINITY;

export function notePress(madeAt: number) {
  pressMadeAt = madeAt;
}

/**
 * Whether the press that is being handled may be the second half of a double tap on what was there before. Goes by when
 * it was made: a busy device handles it much later.
 */
export function isMeantForBefore(shownAt: number, doubleTapMs = DOUBLE_TAP_MS) {
  return pressMadeAt - shownAt < doubleTapMs;
}
