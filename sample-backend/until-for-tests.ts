import { setTimeout as delay } from 'node:timers/promises';

const TURN_MS = 10;
// Long enough for a busy machine, and short enough to tell before the test itself is stopped.
const PATIENCE_MS = 60_000;

/** Waits for what follows from a command. */
export async function until(isReached: () => boolean | Promise<boolean>) {
  const begin = performance.now();
  while (!(await isReached())) {
    if (performance.now() - begin > PATIENCE_MS) throw new Error(`Still waiting for: ${isReached}`);
    await delay(TURN_MS);
  }
}
