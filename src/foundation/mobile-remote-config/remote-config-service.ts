import { catchError, concat, of, Subject, switchMap } from 'rxjs';
import gte from 'semver/functions/gte';
import valid from 'semver/functions/valid';
import { authConfig } from '@/domain/shared-constants/auth-config';
import { device } from '@/platform/device/device';
import { type RemoteConfig, remoteConfig } from '@/platform/remote-config/remote-config';
import { setProps } from '@/state/entity-store';
import { isIOS } from '../mobile-utils/platform-flags';
import { DEFAULTS, RemoteConfigParam } from './remote-config-param';
import { type RemoteConfigStore, remoteConfigStore } from './remote-config-store';

/**
 * Decides from afar whether this version of the app may still be used. Whoever is told to update can't go on, so
 * a parameter that makes no sense counts as met.
 */
export class RemoteConfigService {
  private readonly activate$ = new Subject<void>();

  constructor(
    private readonly client: RemoteConfig,
    private readonly store: RemoteConfigStore,
  ) {
    this.doFetchAndActivate();
  }

  activate(): void {
    this.activate$.next();
  }

  isUsingMinVersion(): boolean {
    const { MinimumVersionIOS, MinimumVersionAndroid } = RemoteConfigParam;
    const minimum = this.client.getString(isIOS ? MinimumVersionIOS : MinimumVersionAndroid);
    const { appVersion } = device;
    return !valid(minimum) || !valid(appVersion) || gte(appVersion, minimum);
  }

  isUsingCorrectUserPoolId(): boolean {
    const required = this.client.getString(RemoteConfigParam.RequiredUserPoolId);
    return required === '' || required === authConfig.appClientId;
  }

  isHighlightedCasesEnabled(): boolean {
    return this.client.getBoolean(RemoteConfigParam.FeatHighlightedCases);
  }

  private doFetchAndActivate() {
    this.activate$.pipe(switchMap(() => this.fetchAndActivate())).subscribe(() => {
      console.log('[RemoteConfigService.doFetchAndActivate()] Remote Config:', this.client.getAll());
      this.store.update(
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
    const defaults = this.client.setDefaults(DEFAULTS);
    const fetched = this.client.fetchAndActivate();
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

export const remoteConfigService = new RemoteConfigService(remoteConfig, remoteConfigStore);
