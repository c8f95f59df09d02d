import './started-at';
import { settings } from '@/settings';
import { installAlert } from './alert/alert';
import { browserAlert } from './alert/browser-alert';
import { installBackButton } from './back-button/back-button';
import { createBrowserBackButton } from './back-button/browser-back-button';
import { createBrowserDevice } from './device/browser-device';
import { installDevice } from './device/device';
import { browserForeground } from './foreground/browser-foreground';
import { installForeground } from './foreground/foreground';
import { endRequestsWithPage } from './http/end-with-page';
import { httpClient } from './http/http-client';
import { createBrowserIdentity } from './identity/browser-identity';
import { installIdentity } from './identity/identity';
import { createBrowserKeyboard } from './keyboard/browser-keyboard';
import { installKeyboard } from './keyboard/keyboard';
import { scrollByKeys } from './keyboard/scroll-by-keys';
import { browserLinks } from './links/browser-links';
import { installLinks } from './links/links';
import { browserLocation } from './location/browser-location';
import { installLocation } from './location/location';
import { browserPermissions } from './permissions/browser-permissions';
import { installPermissions } from './permissions/permissions';
import { createBrowserPush } from './push/browser-push';
import { installPush } from './push/push';
import { browserReachability } from './reachability/browser-reachability';
import { installReachability } from './reachability/reachability';
import { createMemoryRemoteConfig } from './remote-config/memory-remote-config';
import { installRemoteConfig, type RemoteConfigValues } from './remote-config/remote-config';
import { installRestart } from './restart/restart';
import { browserShare } from './share/browser-share';
import { installShare } from './share/share';
import { asyncStorage } from './storage/async-storage';
import { installStorage } from './storage/storage';

/** Gives the app its browser. The entry imports this before anything that may ask for a facility. */

const { pushEventsUrl, remoteConfigUrl } = settings;

installStorage(asyncStorage);
installIdentity(createBrowserIdentity());
installDevice(createBrowserDevice());
installForeground(browserForeground);
installLocation(browserLocation);
installPermissions(browserPermissions);
installReachability(browserReachability);
installRestart(() => {
  // Without a connection, the browser would have no app to start.
  if (navigator.onLine) location.reload();
});
installAlert(browserAlert);
installLinks(browserLinks);
installShare(browserShare);
installBackButton(createBrowserBackButton());
installKeyboard(createBrowserKeyboard());
endRequestsWithPage();
scrollByKeys();

if (pushEventsUrl) installPush(createBrowserPush(pushEventsUrl));
if (remoteConfigUrl) {
  installRemoteConfig(
    createMemoryRemoteConfig(async () => (await httpClient.get<RemoteConfigValues>(remoteConfigUrl)).data),
  );
}
