export type StatusBar = {
  /** Dark signs on whatever the app draws beneath them. */
  showOverApp: () => void;
};

export const statusBar: StatusBar = { showOverApp: () => {} };

export function installStatusBar(adapter: StatusBar) {
  Object.assign(statusBar, adapter);
}
