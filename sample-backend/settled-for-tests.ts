import { setTimeout as delay } from 'node:timers/promises';

const QUIET_TURNS = 10;
const TURN_MS = 10;
/** The app's own pauses: until typing stops, or until a lost request is sent again. */
const LONGEST_PAUSE_MS = 500;

const underWay = new Set<unknown>();

const { fetch, setInterval, clearInterval } = globalThis;
globalThis.fetch = async (...request) => {
  underWay.add(request);
  try {
    return await fetch(...request);
  } finally {
    underWay.delete(request);
  }
};
// Streams wait by intervals.
globalThis.setInterval = ((work: () => void, timeMs = 0) => {
  const pause = setInterval(work, timeMs);
  if (timeMs <= LONGEST_PAUSE_MS) underWay.add(pause);
  return pause;
}) as typeof setInterval;
globalThis.clearInterval = ((pause: NodeJS.Timeout) => {
  underWay.delete(pause);
  clearInterval(pause);
}) as typeof clearInterval;

/**
 * Waits until all that is under way has ended, and what it started in turn. It counts turns in which nothing was
 * asked, not time: on a busy machine the two are far apart.
 */
export async function settled() {
  for (let turns = 0; turns < QUIET_TURNS; turns = underWay.size > 0 ? 0 : turns + 1) await delay(TURN_MS);
}
