/** The menu that a development build opens when the phone is shaken. */
type DeveloperMenu = { addItem: (title: string, onPress: () => void) => void };

/** Does nothing where there is no such menu. */
export const developerMenu: DeveloperMenu = { addItem: () => {} };

export function installDeveloperMenu(adapter: DeveloperMenu) {
  Object.assign(developerMenu, adapter);
}
