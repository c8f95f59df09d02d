/** The way back that belongs to the device, not to the screen. */
export type BackButton = {
  /** The newest listener is asked first. One that returns true has dealt with the press: no other hears of it. */
  onPress: (listener: () => boolean) => () => void;
  /**
   * Tells how many screens lie behind the one in front, how to get back to the next of them, and whether the one in
   * front is closed as a sheet is. On phones the navigator hears the button by itself.
   */
  followScreens: (countBehind: number, goBack: () => void, isLayer: boolean) => void;
};

export const backButton: BackButton = { onPress: () => () => {}, followScreens: () => {} };

export function installBackButton(adapter: Partial<BackButton>) {
  Object.assign(backButton, adapter);
}
