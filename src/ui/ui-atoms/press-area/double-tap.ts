/** People whose hands are slow take about this long for both taps of a double tap. */
export const DOUBLE_TAP_MS = 400;
