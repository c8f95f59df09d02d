export { useDimensions } from '@/platform/device/use-dimensions';
export { createObliquePhotoUrls, ObliquePhotoDirection } from './create-oblique-photo-urls';
export { groupPins, type PinGroup } from './group-pins';
