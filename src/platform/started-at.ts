/** When the app's code began to run. The first thing that it does is to note this. */
export const startedAt = performance.now();
