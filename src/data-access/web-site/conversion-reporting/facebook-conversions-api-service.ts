/*
 * Posts a single event to the Facebook Conversions API and maps the answer to a boolean. The
 * address is built from the settings at each call, once with a masked token for the log and once
 * with the real one for the request.
 */
import { map, type Observable } from 'rxjs';
import { sentRequest } from '@/data-access/utils/sent-request';
import { httpClient } from '@/platform/http/http-client';
import { randomId } from '@/platform/random-id/random-id';
import { settings } from '@/settings';

const TIMEOUT_MS = 3000;

export class FacebookConversionsApiService {
  get facebookConversionsApiEndpoint(): string {
    return endpointWith(settings.facebookPixelAccessToken);
  }

  /** Refuses an event without a name at once. The stream tells of success and fails otherwise. */
  sendEvents(
    eventName: string,
    actionSource = 'website',
    testCode = settings.facebookPixelTestCode,
    clientUserAgent?: string,
  ): Observable<boolean> {
    // Masked, because this address is written to the log.
    const endpoint = endpointWith('***');
    const noted = JSON.stringify({ eventName, actionSource, testCode, clientUserAgent, endpoint });
    console.log(`Sending event to Facebook CAPI: ${noted}`);
    // Thrown to the caller directly and not through the stream, after the log line is written. A
    // name of mere blanks is refused too.
    if (!eventName?.trim()) throw new Error('event_name is required');

    // The time is in whole seconds: 1700000000999 ms becomes 1700000000.
    const event = {
      event_name: eventName,
      action_source: actionSource,
      event_id: randomId(),
      event_time: Math.floor(Date.now() / 1000),
      user_data: { client_user_agent: clientUserAgent, client_ip_address: '0.0.0.0' },
    };
    // An empty test code becomes undefined, which JSON leaves out.
    const body = { data: [event], test_event_code: testCode || undefined };
    const options = { headers: { 'Content-Type': 'application/json' }, timeout: TIMEOUT_MS };
    return sentRequest(httpClient.post(this.facebookConversionsApiEndpoint, body, options)).pipe(
      map(({ status }) => status >= 200 && status < 300),
    );
  }
}

function endpointWith(accessToken: string) {
  const { facebookGraphHost, facebookPixelApiVersion, facebookPixelId } = settings;
  return `https://${facebookGraphHost}/${facebookPixelApiVersion}/${facebookPixelId}/events?access_token=${accessToken}`;
}

export const facebookConversionsApiService = new FacebookConversionsApiService();
