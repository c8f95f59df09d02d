import { noteLeaving } from '../last-leaving';

/** Ways out of the app. Each fails when nothing on the device answers to it. */
export type Links = {
  openURL: (url: string) => Promise<void>;
  /** The app's own page in the system's settings. */
  openSettings: () => Promise<void>;
  openWifiSettings: () => Promise<void>;
};

export const links: Links = {
  openURL: async () => {},
  openSettings: async () => {},
  openWifiSettings: async () => {},
};

export function installLinks(adapter: Links) {
  Object.assign(links, adapter, {
    openURL: (url: string) => {
      noteLeaving();
      return adapter.openURL(url);
    },
  });
}
