import type { CasePreview } from '@/api-client/records/case-preview';

export function createCasePreview(preview: CasePreview): CasePreview {
  return { ...preview };
}
