import { Linking, Platform } from 'react-native';
import type { Links } from './links';

export const phoneLinks: Links = {
  openURL: async (url) => {
    await Linking.openURL(url);
  },
  openSettings: () => Linking.openSettings(),
  openWifiSettings: async () => {
    if (Platform.OS === 'android') await Linking.sendIntent('android.settings.WIFI_SETTINGS');
    // Apple lets no app open that page, only its own.
    else await Linking.openSettings();
  },
};
