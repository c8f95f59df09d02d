/*
 * Hands one drawn banner to its readers through a shared replaying stream, and reports to the API
 * what visitors do with a banner. The first fetchBanner() starts the request, and later calls join
 * the same stream until reset() permits another draw. Failures are logged and turned into a plain
 * value: the fallback banner for a draw, false for a report.
 */
import { map, type Observable, ReplaySubject } from 'rxjs';
import type { Banner, PostBannerInteraction } from '@/api-client/records/banner';
import { createBannerApi } from '@/api-client/setup/factories';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequest, sentRequestBody } from '@/data-access/utils/sent-request';
import { type InteractionHeaderData, visitorHeaders } from '@/data-access/utils/visitor-headers';
import { fallbackBanner } from './fallback-banner';

const ACCEPTED = 200;

/** The front page's banner: drawn at random once, and the same for every reader. */
export class BannerSystemService {
  private readonly bannerApi = createBannerApi();

  private readonly banner$ = new ReplaySubject<Banner>(1);
  /**
   * Raised before the request goes out, so that calls made while it is under way start no second
   * one. A failed draw counts as well: the fallback stays until reset().
   */
  private bannerFetched = false;

  fetchBanner(): Observable<Banner> {
    if (!this.bannerFetched) {
      this.bannerFetched = true;
      sentRequestBody(this.bannerApi.getBannerRandom())
        .pipe(logFailure('warn', 'Failed to fetch banner due to:', undefined))
        .subscribe((banner) => this.banner$.next(banner || fallbackBanner));
    }
    // Emits nothing until the first answer; later subscribers get the latest banner at once.
    return this.banner$.asObservable();
  }

  /** The next reader has another banner drawn; until it comes, all keep the present one. */
  reset(): void {
    this.bannerFetched = false;
  }

  /**
   * Goes past the shared stream and the fallback, so a failure reaches the caller.
   */
  fetchById(bannerID: string): Observable<Banner | undefined> {
    return sentRequestBody(this.bannerApi.getBanner({ bannerID }));
  }

  /** Tells whether the report was accepted. */
  registerInteraction(
    interaction: PostBannerInteraction,
    fingerprint?: string,
    headerData?: InteractionHeaderData,
  ): Observable<boolean> {
    const headers = visitorHeaders(fingerprint, headerData);
    const request = this.bannerApi.postBannerInteraction({ postBannerInteraction: interaction }, { headers });
    return sentRequest(request).pipe(
      map(({ status }) => status === ACCEPTED),
      logFailure(
        'warn',
        `Failed to register banner interaction "${JSON.stringify(interaction)}" due to:`,
        false,
      ),
    );
  }
}

export const bannerSystemService = new BannerSystemService();
