/** The way back that belongs to the device, not to the screen. */
export type BackButton = {
  /** The newest listener is asked first. One that returns true has dealt with the press: no other hears of it. */
  onPress: (listener: () => boolean) => () => void;
};

export const backButton: BackButton = { onPress: () => () => {} };

export function installBackButton(adapter: BackButton) {
  Object.assign(backButton, adapter);
}
