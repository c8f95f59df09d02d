/** Whether the app can be seen. */
export type Foreground = {
  /** The system has started the app behind the scenes, to receive a message. */
  isBehindTheScenes: () => boolean;
  onChange: (listener: () => void) => () => void;
};

export const foreground: Foreground = { isBehindTheScenes: () => false, onChange: () => () => {} };

export function installForeground(adapter: Foreground) {
  Object.assign(foreground, adapter);
}
