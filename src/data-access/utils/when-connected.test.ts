/*
 * Checks whenConnected against a faked connection that stays away: signs given meanwhile are held
 * back, a return lets one through, and unsubscribing leaves no listener behind.
 */
import { Subject } from 'rxjs';
import { installReachability } from '@/platform/reachability/reachability';
import { whenConnected } from './when-connected';

it('lets the last sign wait for the connection that a phone gets back a moment after people return to it', async () => {
  const connection = { isInternetReachable: false };
  const listeners = new Set<() => void>();
  installReachability({
    fetch: async () => ({ ...connection }),
    onReturn: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  });
  const sign$ = new Subject<void>();
  const ask = jest.fn();
  const asking = sign$.pipe(whenConnected).subscribe(ask);
  const give = async () => {
    sign$.next();
    // The faked fetch answers by a promise, so one turn of the event loop lets it settle.
    await new Promise(setImmediate);
  };
  await give();
  await give();
  expect(ask).not.toHaveBeenCalled();
  // Goes through a copy, since a call makes take(1) unsubscribe and so delete from the set.
  for (const tell of [...listeners]) tell();
  expect(ask).toHaveBeenCalledTimes(1);

  // Leaves a fresh listener waiting, so that unsubscribing has one to remove.
  await give();
  asking.unsubscribe();
  expect(listeners.size).toBe(0);
});
