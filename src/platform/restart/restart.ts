/** Starts the whole app anew. */
type Restart = () => void;

export const restart: Restart = () => installed();

export function installRestart(adapter: Restart) {
  installed = adapter;
}

let installed: Restart = () => {};
