export { CasePreviewMapScreen } from './case-preview-map-screen';
export { CasePreviewScreen } from './case-preview-screen';
