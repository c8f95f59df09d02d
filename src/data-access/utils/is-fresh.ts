/** Phones keep the app running for days, and homes come and go. */
const FRESH_MS = 10 * 60_000;

/** Whether an answer is worth keeping. Takes the time at which it came, as `Date.now` gives it. */
export function isFresh(answeredAt = 0): boolean {
  return Date.now() - answeredAt < FRESH_MS;
}
