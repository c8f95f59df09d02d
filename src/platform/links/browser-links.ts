import { browserAlert } from '../alert/browser-alert';
import type { Links } from './links';

const OPENED_BY_A_BROWSER = /^(https?|mailto|tel|sms):/i;

export const browserLinks: Links = {
  openURL: async (url) => {
    if (!OPENED_BY_A_BROWSER.test(url)) throw new Error(`The browser has nothing that opens ${url}`);
    window.open(url, '_blank', 'noopener');
  },
  // A page cannot open these, but it can tell where they are.
  openSettings: async () =>
    browserAlert('Indstillinger', 'Du ændrer tilladelser ved siden af adressen øverst i browseren.'),
  openWifiSettings: async () => browserAlert('Internet', 'Du slår wifi til i enhedens egne indstillinger.'),
};
