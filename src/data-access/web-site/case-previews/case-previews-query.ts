/*
 * Answers from the store, without a request, whether a case preview is held.
 */
import { casePreviewsStore } from './case-previews-store';

export class CasePreviewsQuery {
  hasEntity(previewID: string): boolean {
    return casePreviewsStore.hasEntity(previewID);
  }
}

export const casePreviewsQuery = new CasePreviewsQuery();
