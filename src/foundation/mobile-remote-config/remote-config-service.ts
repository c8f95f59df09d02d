import { catchError, concat, of, Subject, switchMap } from 'rxjs';
import gte from 'semver/functions/gte';
import valid from 'semver/functions/valid';
import { authConfig } from '@/domain/shared-constants/auth-config';
import { device } from '@/platform/device/device';
import { remoteConfig } from '@/platform/remote-config/remote-config';
import { setProps } from '@/state/entity-store';
import { isIOS } from '../mobile-utils/platform-flags';
import { DEFAULTS, RemoteConfigParam } from './remote-config-param';
import { remoteConfigStore } from './remote-config-store';

/**
 * Decides from afar whether this version of the app may still be used. Whoever is told to update can't go on, so
 * a parameter that makes no sense counts as met.
 */
export class RemoteConfigService {
  private readonly activate$ = new Subject<void>();

  constructor() {
    this.doFetchAndActivate();
  }

  activate(): void {
    this.activate$.next();
  }

  isUsingMinVersion(): boolean {
    const { MinimumVersionIOS, MinimumVersionAndroid } = RemoteConfigParam;
    const minimum = remoteConfig.getString(isIOS ? MinimumVersionIOS : MinimumVersionAndroid);
    const { appVersion } = device;
    return !valid(minimum) || !valid(appVersion) || gte(appVersion, minimum);
  }

  isUsingCorrectUserPoolId(): boolean {
    const required = remoteConfig.getString(RemoteConfigParam.RequiredUserPoolId);
    return required === '' || required === authConfig.appClientId;
  }

  isHighlightedCasesEnabled(): boolean {
    return remoteConfig.getBoolean(RemoteConfigParam.FeatHighlightedCases);
  }

  private doFetchAndActivate() {
    this.activate$.pipe(switchMap(() => this.fetchAndActivate())).subscribe(() => {
      console.log('[RemoteConfigService.doFetchAndActivate()] Remote Config:', remoteConfig.getAll());
      remoteConfigStore.update(
        setProps({
          isUsingMinVersion: this.isUsingMinVersion(),
          isUsingCorrectUserPoolId: this.isUsingCorrectUserPoolId(),
          isHighlightedCasesEnabled: this.isHighlightedCasesEnabled(),
        }),
      );
    });
  }

  /** Gives a value each time that there may be something new: first what the device knows, then what was fetched. */
  private fetchAndActivate() {
    const defaults = remoteConfig.setDefaults(DEFAULTS);
    const fetched = remoteConfig.fetchAndActivate();
    // Nobody hears of a failed fetch when the defaults have failed before it.
    fetched.catch(() => {});
    return concat(defaults, fetched).pipe(
      catchError((error) => {
        console.error('Error fetching and activating remote config:', error);
        return of(undefined);
      }),
    );
  }
}

export const remoteConfigService = new RemoteConfigService();
