/*
 * Fetches the header and footer menus from the published content files, converts them and puts
 * them in the store. The load methods send a sign to a subject, and the constructor's
 * subscriptions answer it as long as that menu is not loaded. The fetch methods can also be used
 * directly; they return the converted menu and leave the store untouched.
 */
import { filter, map, type Observable, Subject, switchMap } from 'rxjs';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { contentEndpoint } from '@/data-access/web-site/content-endpoint';
import { httpClient } from '@/platform/http/http-client';
import { settings } from '@/settings';
import { setProps } from '@/state/entity-store';
import { brennmarkFooterNavigation } from './brennmark-footer-navigation';
import {
  type FooterNavigation,
  type HeaderNavigation,
  type PublishedFooter,
  type PublishedHeader,
  toFooterNavigation,
  toHeaderNavigation,
} from './navigation-items';
import { navigationQuery } from './navigation-query';
import { navigationStore } from './navigation-store';

/** The menus of the web site, each loaded once. */
export class NavigationService {
  readonly toFooterNavigation = toFooterNavigation;
  readonly toHeaderNavigation = toHeaderNavigation;

  /**
   * Two subjects, so that loading one menu does not cancel a request for the other.
   */
  private readonly loadFooterNavigation$ = new Subject<void>();
  private readonly loadHeaderNavigation$ = new Subject<void>();

  constructor() {
    // Has to precede the first load call, whose sign would otherwise reach nobody.
    this.doLoadFooterNavigation();
    this.doLoadHeaderNavigation();
  }

  loadFooterNavigation(): void {
    this.loadFooterNavigation$.next();
  }

  loadHeaderNavigation(): void {
    this.loadHeaderNavigation$.next();
  }

  /**
   * Asks anew at every subscription, whether or not the footer is already held.
   */
  fetchFooterNavigation(): Observable<FooterNavigation> {
    const url = this.getEndpoint('/wp_navigation_footer.json');
    return sentRequestBody(httpClient.get<PublishedFooter>(url)).pipe(map(toFooterNavigation));
  }

  fetchHeaderNavigation(): Observable<HeaderNavigation> {
    const url = this.getEndpoint('/wp_navigation_top.json');
    return sentRequestBody(httpClient.get<PublishedHeader>(url)).pipe(map(toHeaderNavigation));
  }

  /**
   * Returns the constant itself and not a copy, without a request, so callers must not change it.
   */
  fetchFixedFooterNavigation(): FooterNavigation {
    return brennmarkFooterNavigation;
  }

  /**
   * With no base set, '/wp_navigation_top.json' becomes '/s3-json/wp_navigation_top.json'.
   */
  getEndpoint(path: string): string {
    return contentEndpoint(settings.contentBaseUrl, path);
  }

  /**
   * Signs that come after the menu is loaded are dropped; one that comes during a request starts
   * it over. logFailure sits on the inner stream, so that a failed request leaves the outer one
   * listening. Menu and flag go into the store in a single update, so no reader finds the flag
   * raised without its menu.
   */
  private doLoadFooterNavigation() {
    this.loadFooterNavigation$
      .pipe(
        filter(() => !navigationQuery.isFooterNavigationLoaded()),
        switchMap(() =>
          this.fetchFooterNavigation().pipe(logFailure('error', 'Failed to fetch footer navigation due to:')),
        ),
      )
      .subscribe((footerNavigation) =>
        navigationStore.update(setProps({ footerNavigation, isFooterNavigationLoaded: true })),
      );
  }

  /**
   * Follows the same steps as the footer but checks its own flag, so either menu can be loaded
   * without the other and in any order.
   */
  private doLoadHeaderNavigation() {
    this.loadHeaderNavigation$
      .pipe(
        filter(() => !navigationQuery.isHeaderNavigationLoaded()),
        switchMap(() =>
          this.fetchHeaderNavigation().pipe(logFailure('error', 'Failed to fetch header navigation due to:')),
        ),
      )
      .subscribe((headerNavigation) =>
        navigationStore.update(setProps({ headerNavigation, isHeaderNavigationLoaded: true })),
      );
  }
}

export const navigationService = new NavigationService();
