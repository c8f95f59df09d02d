/*
 * Lays out a fixed footer in the same shape as a published one, so that it can be shown by the
 * same means. Links to the main site get their origin from the settings once, when the module is
 * loaded.
 */
import { settings } from '@/settings';
import type { FooterNavigation, NavigationItem } from './navigation-items';

/** The footer of the sister portal for farms, which has no published menu. */
export const brennmarkFooterNavigation: FooterNavigation = {
  left: [
    [
      toItem('1', 'Om Brennmark', '/om'),
      toItem('2', 'Kontakt', `${settings.webOrigin}/information/kontakt-kalvora/`),
      toItem('3', 'Presse', `${settings.webOrigin}/information/presserum/`),
    ],
  ],
  right: [
    [
      toItem('7', 'Indstil cookies', ''),
      toItem('5', 'Nyhedsbrev', `${settings.webOrigin}/information/nyhedsbrev/`),
      toItem('6', 'Tvangsauktioner', `${settings.webOrigin}/tvangsauktioner`),
    ],
  ],
};

/**
 * A function declaration, because the constant above calls it while the module loads; an arrow
 * function in a const would not exist yet.
 */
function toItem(ID: string, title: string, url: string): NavigationItem {
  return { ID, menuItemParent: '', title, classes: [], target: '', url };
}
