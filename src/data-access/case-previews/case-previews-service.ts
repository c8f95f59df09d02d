import { map, mergeMap, type Observable, Subject } from 'rxjs';
import type { CaseTraffic } from '@/api-client/records/case';
import type { CasePreview, CasePreviewInteraction } from '@/api-client/records/case-preview';
import { createPreviewsApi } from '@/api-client/setup/factories';
import { logFailure } from '@/data-access/utils/log-failure';
import { makeSetSerializable } from '@/data-access/utils/make-set-serializable';
import { sentRequest, sentRequestBody } from '@/data-access/utils/sent-request';
import { type InteractionHeaderData, visitorHeaders } from '@/data-access/utils/visitor-headers';
import { createCasePreview } from './create-case-preview';

export class CasePreviewsService {
  private readonly api = createPreviewsApi();

  /** Reports each event that is pushed in here, all side by side. */
  readonly interaction$ = new Subject<{ previewID: string; interaction: CasePreviewInteraction }>();

  constructor() {
    this.doInteraction();
  }

  fetchById(previewID: string): Observable<CasePreview | undefined> {
    return sentRequestBody(this.api.previewsPreviewID({ previewID })).pipe(
      map((preview) => (preview ? createCasePreview(preview) : undefined)),
    );
  }

  registerInteraction(
    previewID: string,
    interaction: CasePreviewInteraction,
    fingerprint?: string,
    headerData?: InteractionHeaderData,
  ): Observable<unknown> {
    makeSetSerializable(interaction);
    return sentRequestBody(
      this.api.previewsPreviewIDInteractionPost(
        { previewID, casePreviewInteraction: interaction },
        { headers: visitorHeaders(fingerprint, headerData) },
      ),
    );
  }

  fetchTrafficStats(
    previewID: string,
    interactionType: string,
    granularity?: string,
  ): Observable<CaseTraffic> {
    return sentRequestBody(this.api.previewsPreviewIDTraffic({ previewID, interactionType, granularity }));
  }

  private doInteraction() {
    this.interaction$
      .pipe(
        mergeMap(({ previewID, interaction }) =>
          sentRequest(
            this.api.previewsPreviewIDInteractionPost({ previewID, casePreviewInteraction: interaction }),
          ).pipe(
            logFailure('warn', `Failed to register case preview interaction for "${previewID}" due to:`),
          ),
        ),
      )
      .subscribe();
  }
}

export const casePreviewsService = new CasePreviewsService();
