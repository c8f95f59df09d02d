export { MobileCasePreviewQuery, mobileCasePreviewQuery } from './mobile-case-preview-query';
export { MobileCasePreviewService, mobileCasePreviewService } from './mobile-case-preview-service';
export { type MobileCasePreviewState, mobileCasePreviewStore } from './mobile-case-preview-store';
