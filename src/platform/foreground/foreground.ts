/** Whether the app can be seen. */
export type Foreground = {
  /** The system has started the app behind the scenes, to receive a message. */
  isBehindTheScenes: () => boolean;
  onChange: (listener: () => void) => () => void;
  /** People come back to the app. */
  onReturn: (listener: () => void) => () => void;
  /** People leave the app, which may end without another word. */
  onLeave: (listener: () => void) => () => void;
  /** Whether it was out of sight for so long that the system has put it to sleep. Takes the time as `Date.now` gives it. */
  hasSleptSince: (time: number) => boolean;
};

export const foreground: Foreground = {
  isBehindTheScenes: () => false,
  onChange: () => () => {},
  onReturn: () => () => {},
  onLeave: () => () => {},
  hasSleptSince: () => false,
};

export function installForeground(adapter: Partial<Foreground>) {
  Object.assign(foreground, adapter);
}
