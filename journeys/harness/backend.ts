import { fork } from 'node:child_process';
import { once } from 'node:events';
import { after } from 'node:test';

// A process of its own: nobody could steer the browser while the backend draws a map in the same one.
const backends = fork('journeys/harness/backend-process.ts');
const ended = once(backends, 'exit').then(([code]) => {
  throw new Error(`The sample backend has ended with code ${code}`);
});
// Nobody minds after the last journey.
ended.catch(() => {});
after(() => backends.disconnect());

/** Gives the address of a backend that remembers nothing of the journey before. */
export async function startBackend(): Promise<string> {
  const started = once(backends, 'message');
  backends.send('start');
  const [address] = await Promise.race([started, ended]);
  return address;
}
