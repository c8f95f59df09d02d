// The first lines run first: the packages below expect these of every platform.
import './started-at';
import 'react-native-get-random-values';
import 'react-native-url-polyfill/auto';
import './bundle-origin/install-phone-bundle-origin';
import { getApps } from '@react-native-firebase/app';
import { reloadAppAsync } from 'expo';
import { Alert, DevSettings, Share } from 'react-native';
import { settings } from '@/settings';
import { installAlert } from './alert/alert';
import { installAnalytics } from './analytics/analytics';
import { createPhoneAnalytics } from './analytics/phone-analytics';
import { installBackButton } from './back-button/back-button';
import { phoneBackButton } from './back-button/phone-back-button';
import { installDeveloperMenu } from './developer-menu/developer-menu';
import { installDevice } from './device/device';
import { phoneDevice } from './device/phone-device';
import { installForeground } from './foreground/foreground';
import { phoneForeground } from './foreground/phone-foreground';
import { withStandardFailures } from './http/standard-failures';
import { installIdentity } from './identity/identity';
import { phoneProtectedStorage } from './identity/phone-protected-storage';
import { createTokenStorage } from './identity/token-storage';
import { createUserPoolIdentity } from './identity/user-pool-identity';
import { installKeyboard } from './keyboard/keyboard';
import { phoneKeyboard } from './keyboard/phone-keyboard';
import { installLinks } from './links/links';
import { phoneLinks } from './links/phone-links';
import { installLocation } from './location/location';
import { phoneLocation } from './location/phone-location';
import { installOrientation } from './orientation/orientation';
import { phoneOrientation } from './orientation/phone-orientation';
import { installPermissions } from './permissions/permissions';
import { phonePermissions } from './permissions/phone-permissions';
import { createPhonePush } from './push/phone-push';
import { installPush } from './push/push';
import { phoneReachability } from './reachability/phone-reachability';
import { installReachability } from './reachability/reachability';
import { createPhoneRemoteConfig } from './remote-config/phone-remote-config';
import { installRemoteConfig } from './remote-config/remote-config';
import { installRestart } from './restart/restart';
import { createPhoneReview } from './review/phone-review';
import { installReview } from './review/review';
import { phoneSessionReplay } from './session-replay/phone-session-replay';
import { installSessionReplay } from './session-replay/session-replay';
import { installShare } from './share/share';
import { phoneStatusBar } from './status-bar/phone-status-bar';
import { installStatusBar } from './status-bar/status-bar';
import { asyncStorage } from './storage/async-storage';
import { installStorage } from './storage/storage';
import { phoneTrackingPermission } from './tracking-permission/phone-tracking-permission';
import { installTrackingPermission } from './tracking-permission/tracking-permission';

/** Gives the app its phone. The entry imports this before anything that may ask for a facility. */

globalThis.fetch = withStandardFailures(globalThis.fetch);

installStorage(asyncStorage);
installIdentity(
  createUserPoolIdentity({
    endpoint: settings.userPoolEndpoint,
    tokenStorage: createTokenStorage(phoneProtectedStorage, asyncStorage),
  }),
);
installDevice(phoneDevice);
installLocation(phoneLocation);
installPermissions(phonePermissions);
installTrackingPermission(phoneTrackingPermission);
installReview(createPhoneReview());
installReachability(phoneReachability);
installRestart(() => reloadAppAsync());
installAlert((title, message, buttons, options) =>
  Alert.alert(title, message, buttons && [...buttons], options),
);
installLinks(phoneLinks);
installShare(async (content) => {
  await Share.share(content);
});
installBackButton(phoneBackButton);
installKeyboard(phoneKeyboard);
installStatusBar(phoneStatusBar);
installOrientation(phoneOrientation);
installForeground(phoneForeground);
if (__DEV__) installDeveloperMenu({ addItem: (title, onPress) => DevSettings.addMenuItem(title, onPress) });

if (phoneSessionReplay && settings.sessionReplayProjectId) installSessionReplay(phoneSessionReplay);

// A build without the service's files has no such app, and does without.
if (getApps().length > 0) {
  installPush(createPhonePush());
  installAnalytics(createPhoneAnalytics());
  installRemoteConfig(createPhoneRemoteConfig());
}
