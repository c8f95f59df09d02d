export {
  CasePreviewInteractionInteractionSourceEnum as CasePreviewInteractionSource,
  CasePreviewInteractionType,
  PreviewStatus,
} from '@/api-client/enums';
export { CasePreviewsQuery, casePreviewsQuery } from './case-previews-query';
export { CasePreviewsService, casePreviewsService } from './case-previews-service';
export { casePreviewsStore } from './case-previews-store';
export { createCasePreview } from './create-case-preview';
