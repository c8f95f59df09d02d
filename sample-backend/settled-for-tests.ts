import { setTimeout as delay } from 'node:timers/promises';

const QUIET_TURNS = 10;
const TURN_MS = 10;

let requestsUnderWay = 0;
const { fetch } = globalThis;
globalThis.fetch = async (...request) => {
  requestsUnderWay += 1;
  try {
    return await fetch(...request);
  } finally {
    requestsUnderWay -= 1;
  }
};

/**
 * Waits until all that is under way has ended, and what it started in turn. It counts turns in which nothing was
 * asked, not time: on a busy machine the two are far apart.
 */
export async function settled() {
  for (let turns = 0; turns < QUIET_TURNS; turns = requestsUnderWay > 0 ? 0 : turns + 1) await delay(TURN_MS);
}
