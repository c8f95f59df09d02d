/** The keyboard on the screen. */
export type Keyboard = {
  dismiss: () => void;
  onShow: (listener: () => void) => () => void;
  onHide: (listener: () => void) => () => void;
};

export const keyboard: Keyboard = {
  dismiss: () => {},
  onShow: () => () => {},
  onHide: () => () => {},
};

export function installKeyboard(adapter: Keyboard) {
  Object.assign(keyboard, adapter);
}
