/*
 * Posts a batch of events for one client to the Google Analytics collection endpoint, and gives
 * true for a 2xx status. Nothing is sent twice here: a failure goes to the subscriber.
 */
import { map, type Observable } from 'rxjs';
import { sentRequest } from '@/data-access/utils/sent-request';
import { httpClient } from '@/platform/http/http-client';
import { settings } from '@/settings';

const TIMEOUT_MS = 3000;

export class GoogleAnalyticsService {
  /**
   * Carries the API secret in its query, so this address does not belong in a log.
   */
  get measurementEndpoint(): string {
    const { googleAnalyticsHost, googleAnalyticsMeasurementId, googleAnalyticsApiSecret } = settings;
    return `https://${googleAnalyticsHost}/mp/collect?measurement_id=${googleAnalyticsMeasurementId}&api_secret=${googleAnalyticsApiSecret}`;
  }

  /** The stream tells of success and fails otherwise. */
  sendEvents(clientID: string, events: readonly object[]): Observable<boolean> {
    // The request is given up after three seconds.
    const options = { headers: { 'Content-Type': 'application/json' }, timeout: TIMEOUT_MS };
    const body = { client_id: clientID, events };
    return sentRequest(httpClient.post(this.measurementEndpoint, body, options)).pipe(
      map(({ status }) => status >= 200 && status < 300),
    );
  }
}

export const googleAnalyticsService = new GoogleAnalyticsService();
