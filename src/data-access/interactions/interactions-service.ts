import { map, mergeMap, type Observable, Subject } from 'rxjs';
import type { Interaction } from '@/api-client/records/interaction';
import { createMiscellaneousApi } from '@/api-client/setup/factories';
import { logFailure } from '@/data-access/utils/log-failure';
import { makeSetSerializable } from '@/data-access/utils/make-set-serializable';
import { sentRequest } from '@/data-access/utils/sent-request';
import { type InteractionHeaderData, visitorHeaders } from '@/data-access/utils/visitor-headers';

const ACCEPTED = 204;

export class InteractionsService {
  private readonly api = createMiscellaneousApi();

  /** Reports each event that is pushed in here, all side by side. */
  readonly interaction$ = new Subject<Interaction>();

  constructor() {
    this.doRegister();
  }

  /** A report that is lost is only logged. */
  register(interaction: Interaction): void {
    this.interaction$.next(interaction);
  }

  /** Tells whether the backend accepted the report. */
  postInteraction(
    interaction: Interaction,
    fingerprint?: string,
    headerData?: InteractionHeaderData,
  ): Observable<boolean> {
    makeSetSerializable(interaction);
    const headers = visitorHeaders(fingerprint, headerData);
    return sentRequest(this.api.postInteraction({ interaction }, { headers })).pipe(
      map(({ status }) => status === ACCEPTED),
    );
  }

  private doRegister() {
    this.interaction$
      .pipe(
        mergeMap((interaction) =>
          sentRequest(this.api.postInteraction({ interaction })).pipe(
            logFailure(
              'error',
              `Failed to register case interaction "${JSON.stringify(interaction)}" due to:`,
            ),
          ),
        ),
      )
      .subscribe();
  }
}

export const interactionsService = new InteractionsService();
