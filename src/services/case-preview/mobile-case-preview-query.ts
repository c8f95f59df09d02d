import { type MobileCasePreviewState, mobileCasePreviewStore } from './mobile-case-preview-store';

export class MobileCasePreviewQuery {
  readonly casePreview$ = mobileCasePreviewStore.select(({ casePreview }) => casePreview);
  readonly isLoading$ = mobileCasePreviewStore.select(({ isLoading }) => isLoading);
  readonly error$ = mobileCasePreviewStore.select(({ error }) => error);
  readonly ui = { isHeaderTransparent$: mobileCasePreviewStore.select(({ ui }) => ui.isHeaderTransparent) };
  readonly map = { mapType$: mobileCasePreviewStore.select(({ map }) => map.mapType) };

  getValue(): MobileCasePreviewState {
    return mobileCasePreviewStore.value;
  }
}

export const mobileCasePreviewQuery = new MobileCasePreviewQuery();
