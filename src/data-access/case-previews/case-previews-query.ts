import { type CasePreviewsStore, casePreviewsStore } from './case-previews-store';

export class CasePreviewsQuery {
  constructor(private readonly store: CasePreviewsStore) {}

  hasEntity(previewID: string): boolean {
    return this.store.hasEntity(previewID);
  }
}

export const casePreviewsQuery = new CasePreviewsQuery(casePreviewsStore);
