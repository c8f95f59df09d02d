/**
 * Defines the menus as the app uses them and converts the published ones into that form. The
 * header is a flat list, whereas either side of the footer is a list of columns, so its conversion
 * maps two levels deep.
 */
export type NavigationItem = {
  ID: string | number;
  menuItemParent: string;
  title: string;
  classes: string[];
  target: string;
  url: string;
};
export type HeaderNavigation = { items: NavigationItem[] };
export type FooterNavigation = { left: NavigationItem[][]; right: NavigationItem[][] };

/** As the web site's editors publish them. */
type PublishedItem = Omit<NavigationItem, 'menuItemParent'> & { menu_item_parent: string };
export type PublishedHeader = { items: PublishedItem[] };
export type PublishedFooter = { left: PublishedItem[][]; right: PublishedItem[][] };

export function toHeaderNavigation({ items }: PublishedHeader): HeaderNavigation {
  return { items: items.map(toItem) };
}

export function toFooterNavigation({ left, right }: PublishedFooter): FooterNavigation {
  return { left: left.map((column) => column.map(toItem)), right: right.map((column) => column.map(toItem)) };
}

/**
 * Renames menu_item_parent and copies the other fields by name, so further properties in the
 * published file do not get into the store.
 */
function toItem({ ID, menu_item_parent, title, classes, target, url }: PublishedItem): NavigationItem {
  return { ID, menuItemParent: menu_item_parent, title, classes, target, url };
}
