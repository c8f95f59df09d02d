/** On phones the tab bar does so by itself. */
export function useMakesWayForKeyboard() {
  return false;
}
