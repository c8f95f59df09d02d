import { catchError, EMPTY, mergeMap, type Observable, Subject, switchMap } from 'rxjs';
import { CasePreviewInteractionType } from '@/api-client/enums';
import type { CasePreview } from '@/api-client/records/case-preview';
import { casePreviewsService } from '@/data-access/case-previews/case-previews-service';
import { isFresh } from '@/data-access/utils/is-fresh';
import { isGone } from '@/data-access/utils/is-gone';
import { buildCasePreviewRedirectUrl } from '@/domain/shared-constants/redirect-links';
import { calculateCasePreviewInteractionSource } from '@/foundation/mobile-utils/interaction-source';
import { links } from '@/platform/links/links';
import { share } from '@/platform/share/share';
import { settings } from '@/settings';
import { setProp, setProps } from '@/state/entity-store';
import { mobileCasePreviewQuery } from './mobile-case-preview-query';
import { mobileCasePreviewStore } from './mobile-case-preview-store';

type InteractionRequest = { interaction: CasePreviewInteractionType; previewID: string };

export class MobileCasePreviewService {
  private readonly fetchByPreviewID$ = new Subject<string>();
  private readonly interaction$ = new Subject<InteractionRequest>();
  /** When the held preview was told of last. */
  private toldAt = 0;

  constructor() {
    this.doFetchCasePreview();
    this.doRegisterInteraction();
  }

  /** The preview that is held already is shown at once, and fetched again only after a while. */
  fetchCasePreview(previewID: string): void {
    this.fetchByPreviewID$.next(previewID);
  }

  toggleMapType(): void {
    const { mapType } = mobileCasePreviewQuery.getValue().map;
    mobileCasePreviewStore.update(
      setProp('map', { mapType: mapType === 'standard' ? 'satellite' : 'standard' }),
    );
  }

  setHeaderTransparent(isHeaderTransparent: boolean): void {
    mobileCasePreviewStore.update(setProp('ui', (ui) => ({ ...ui, isHeaderTransparent })));
  }

  shareCasePreview(): void {
    const previewID = mobileCasePreviewQuery.getValue().casePreview?.previewID;
    if (!previewID) return;
    share({ message: `${settings.webOrigin}/kommer-snart/${previewID}` }).catch((error) => {
      console.warn('[shareCasePreview()] Error sharing case preview:', error);
    });
  }

  async openRealtorURL(): Promise<void> {
    try {
      const { casePreview } = mobileCasePreviewQuery.getValue();
      if (!casePreview) throw new Error('No case preview found');
      await links.openURL(buildCasePreviewRedirectUrl(casePreview.previewID, settings.webOrigin));
    } catch (error) {
      console.error('[onSellerLinkClick()] Error opening seller link: ', error);
    }
  }

  trackPresentationPageView(previewID: string): void {
    this.interaction$.next({ interaction: CasePreviewInteractionType.PresentationPageViewed, previewID });
  }

  trackFavoriteClick(previewID: string): void {
    this.interaction$.next({ interaction: CasePreviewInteractionType.ClickFavorite, previewID });
  }

  private doFetchCasePreview() {
    this.fetchByPreviewID$
      .pipe(
        switchMap((previewID) => {
          const isHeld = isShown(previewID);
          mobileCasePreviewStore.update(setProps({ isLoading: !isHeld, error: undefined }));
          // Whoever comes back to the held preview leaves the one that is still on its way: it must not take over.
          return isHeld && isFresh(this.toldAt) ? EMPTY : this.fetch(previewID);
        }),
      )
      .subscribe((casePreview) => {
        this.toldAt = Date.now();
        mobileCasePreviewStore.update(setProps({ casePreview, isLoading: false }));
      });
  }

  private fetch(previewID: string): Observable<CasePreview | undefined> {
    return casePreviewsService.fetchById(previewID).pipe(
      catchError((error) => {
        console.error('[doFetchCasePreview()] Error fetching case preview due to:', error);
        mobileCasePreviewStore.update(setProps({ isLoading: false, error }));
        // By now it may be for sale.
        if (isGone(error) && isShown(previewID)) {
          mobileCasePreviewStore.update(setProp('casePreview', undefined));
        }
        return EMPTY;
      }),
    );
  }

  private doRegisterInteraction() {
    this.interaction$.pipe(mergeMap((request) => this.register(request))).subscribe();
  }

  private register({ interaction: interactionType, previewID }: InteractionRequest): Observable<unknown> {
    const interactionSource = calculateCasePreviewInteractionSource();
    if (!interactionSource) return EMPTY;
    return casePreviewsService.registerInteraction(previewID, { interactionType, interactionSource }).pipe(
      catchError((error) => {
        console.error(
          `Failed to register case interaction "${JSON.stringify(interactionType)}" due to:`,
          error,
        );
        return EMPTY;
      }),
    );
  }
}

function isShown(previewID: string) {
  return previewID === mobileCasePreviewQuery.getValue().casePreview?.previewID;
}

export const mobileCasePreviewService = new MobileCasePreviewService();
