import { catchError, delay, firstValueFrom, from, of, ReplaySubject, Subject, switchMap } from 'rxjs';
import { storage } from '@/platform/storage/storage';
import { trackingPermission } from '@/platform/tracking-permission/tracking-permission';
import { setProp, setProps } from '@/state/entity-store';
import { localStorageKey, readLocalStorage } from '../mobile-utils/local-storage';
import { isIOS } from '../mobile-utils/platform-flags';
import { UserConfig, type UserConfigState, userConfigPersist, userConfigStore } from './user-config-store';

/** Where older versions of the app kept the answer to the question about cookies. */
const OLD_CONSENT = 'askedAboutConsent';

/** Remembers what people have seen, and lets one dialog or tip at a time claim the screen. */
export class UserConfigService {
  private readonly processCookiesConsent$ = new Subject<void>();
  /** Keeps the newest until the stored state is there, which would replace it. */
  private readonly legacyState$ = new ReplaySubject<Partial<UserConfigState>>(1);

  constructor() {
    userConfigPersist.initialized$.subscribe(() => this.start());
    this.doProcessCookiesConsent();
  }

  enqueue(item: UserConfig): void {
    userConfigStore.update(setProp('queue', (queue) => [...queue, item]));
  }

  /** Also leaves the screen to the next in the queue. */
  setTooltips(changed: Partial<UserConfigState['tooltips']>): void {
    userConfigStore.update(
      setProps(({ tooltips }) => ({ tooltips: { ...tooltips, ...changed }, active: undefined })),
    );
  }

  /** Also leaves the screen to the next in the queue. */
  setModals(changed: Partial<UserConfigState['modals']>): void {
    userConfigStore.update(
      setProps(({ modals }) => ({ modals: { ...modals, ...changed }, active: undefined })),
    );
  }

  setSearch(changed: Partial<UserConfigState['search']>): void {
    userConfigStore.update(setProp('search', (search) => ({ ...search, ...changed })));
  }

  incrementTravelTimesCalculationsCount(): void {
    userConfigStore.update(
      setProp('travelTimes', ({ calculationsCount }) => ({ calculationsCount: calculationsCount + 1 })),
    );
  }

  resetTravelTimesCalculationsCount(): void {
    userConfigStore.update(setProp('travelTimes', { calculationsCount: 0 }));
  }

  /** The user has accepted. */
  processCookiesConsent(): void {
    this.processCookiesConsent$.next();
  }

  /** Takes over what an older version of the app had stored elsewhere. Ends when it is on the device. */
  async migrateFromLegacyStore(state: Partial<UserConfigState> | null | undefined): Promise<void> {
    if (!state) return;
    this.legacyState$.next(state);
    await firstValueFrom(userConfigPersist.initialized$);
    await userConfigPersist.whenStored();
  }

  private async start() {
    this.legacyState$.subscribe((state) => userConfigStore.update(setProps(state)));
    userConfigStore.update(
      // Each start of the app queues the same items again, whether or not the last ones had their turn.
      setProp('queue', (queue) => [...new Set(queue)]),
      setProp('tooltips', (tooltips) => ({ ...tooltips, newsTab: tooltips.newsTab ?? true })),
    );
    // An old answer frees the screen, so it comes before the first in the queue gets it.
    await this.takeOverOldConsent();
    this.processQueue();
  }

  private async takeOverOldConsent() {
    const old = await readLocalStorage<{ consentApproved?: boolean }>(OLD_CONSENT);
    if (old) {
      this.setModals({ cookiesConsent: !old.consentApproved });
    } else {
      userConfigStore.update(
        setProps(({ modals, active }) => {
          const cookiesConsent = modals.cookiesConsent ?? true;
          const isAnswered = active === UserConfig.CookiesConsentModal && !cookiesConsent;
          return { modals: { ...modals, cookiesConsent }, active: isAnswered ? undefined : active };
        }),
      );
    }
    storage
      .removeItem(localStorageKey(OLD_CONSENT))
      .catch((error) => console.warn('Failed to remove the old consent due to:', error));
  }

  private processQueue() {
    userConfigStore
      .selectProps('active', 'queue')
      // One tick later, so that items queued together are seen together.
      .pipe(delay(0))
      .subscribe(() => {
        const { active, queue } = userConfigStore.value;
        const [next, ...waiting] = queue;
        if (!active && next) userConfigStore.update(setProps({ active: next, queue: waiting }));
      });
  }

  private doProcessCookiesConsent() {
    this.processCookiesConsent$
      .pipe(
        switchMap(() =>
          isIOS
            ? from(trackingPermission.request()).pipe(
                catchError((error) => {
                  console.error('Error requesting tracking permission', error);
                  return of(undefined);
                }),
              )
            : of(undefined),
        ),
      )
      .subscribe(() => this.setModals({ cookiesConsent: false }));
  }
}

export const userConfigService = new UserConfigService();
