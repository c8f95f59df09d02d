import type { CasePreview } from '@/api-client/records/case-preview';
import { createStore } from '@/state/entity-store';

export type MobileCasePreviewState = {
  isLoading: boolean;
  /** The preview that was fetched last; it outlives its screens. */
  casePreview?: CasePreview;
  /** Why the latest fetch failed. */
  error?: unknown;
  ui: { isHeaderTransparent: boolean };
  map: { mapType: 'standard' | 'satellite' };
};

/** The home that comes soon and is on screen. */
export const mobileCasePreviewStore = createStore<MobileCasePreviewState>({
  name: 'casePreviewMobile',
  initialState: {
    isLoading: false,
    casePreview: undefined,
    error: undefined,
    ui: { isHeaderTransparent: true },
    map: { mapType: 'standard' },
  },
});
