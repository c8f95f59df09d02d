import type { Observable } from 'rxjs';
import type { CasePreview } from '@/api-client/records/case-preview';
import {
  type MobileCasePreviewState,
  type MobileCasePreviewStore,
  mobileCasePreviewStore,
} from './mobile-case-preview-store';

export class MobileCasePreviewQuery {
  readonly casePreview$: Observable<CasePreview | undefined>;
  readonly isLoading$: Observable<boolean>;
  readonly ui: { isHeaderTransparent$: Observable<boolean> };
  readonly map: { mapType$: Observable<MobileCasePreviewState['map']['mapType']> };

  constructor(private readonly store: MobileCasePreviewStore) {
    this.casePreview$ = store.select(({ casePreview }) => casePreview);
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
    this.ui = { isHeaderTransparent$: store.select(({ ui }) => ui.isHeaderTransparent) };
    this.map = { mapType$: store.select(({ map }) => map.mapType) };
  }

  getValue(): MobileCasePreviewState {
    return this.store.value;
  }
}

export const mobileCasePreviewQuery = new MobileCasePreviewQuery(mobileCasePreviewStore);
