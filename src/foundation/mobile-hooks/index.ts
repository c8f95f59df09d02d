export { useDimensions } from '@/platform/device/use-dimensions';
export * from './analytics-hooks';
export { createObliquePhotoUrls, ObliquePhotoDirection } from './create-oblique-photo-urls';
export { groupPins, type PinGroup } from './group-pins';
export { useDeviceInfo } from './use-device-info';
export { useLocalStorage } from './use-local-storage';
export { useMapSearchTooltip } from './use-map-search-tooltip';
