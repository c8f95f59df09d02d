export type StatusBar = {
  /** As the system tells it now. It may be 0 or unknown. */
  getHeight: () => number | undefined;
  /** Dark signs on whatever the app draws beneath them. */
  showOverApp: () => void;
};

export const statusBar: StatusBar = { getHeight: () => 0, showOverApp: () => {} };

export function installStatusBar(adapter: StatusBar) {
  Object.assign(statusBar, adapter);
}
