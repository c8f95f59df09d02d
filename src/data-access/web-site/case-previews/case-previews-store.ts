/*
 * Keeps case previews by their previewID, with no further state beside them.
 */
import type { CasePreview } from '@/api-client/records/case-preview';
import { createStore } from '@/state/entity-store';

export const casePreviewsStore = createStore<object, CasePreview>({
  name: 'casePreviews',
  initialState: {},
  idKey: 'previewID',
});
