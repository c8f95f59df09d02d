import { Linking, Platform } from 'react-native';
import type { Links } from './links';

export const phoneLinks: Links = {
  openURL: async (url) => {
    await Linking.openURL(url);
  },
  openSettings: () => Linking.openSettings(),
  openWifiSettings: async () => {
    if (Platform.OS === 'android') await Linking.sendIntent('android.settings.WIFI_SETTINGS');
    else await Linking.openURL('App-Prefs:root=WIFI');
  },
};
