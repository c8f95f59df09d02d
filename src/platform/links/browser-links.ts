import { browserAlert } from '../alert/browser-alert';
import type { Links } from './links';

const PAGE = /^https?:/i;
const OPENED_BY_OTHER_APPS = /^(mailto|tel|sms):/i;

export const browserLinks: Links = {
  openURL: async (address) => {
    // The store's app has a page for browsers.
    const url = address.replace(/^market:\/\//, 'https://play.google.com/store/apps/');
    if (PAGE.test(url)) window.open(url, '_blank', 'noopener');
    else if (OPENED_BY_OTHER_APPS.test(url)) window.location.assign(url);
    else throw new Error(`The browser has nothing that opens ${url}`);
  },
  // A page cannot open these, but it can tell where they are.
  openSettings: async () =>
    browserAlert('Indstillinger', 'Du kan ændre tilladelser ved adressefeltet øverst i browseren.'),
  openWifiSettings: async () => browserAlert('Internet', 'Slå wifi til i enhedens indstillinger.'),
};
