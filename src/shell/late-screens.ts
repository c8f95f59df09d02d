import { type ComponentType, lazy } from 'react';

// The code of these screens is loaded when somebody first opens one: few do, and their maps, charts and pictures
// would make everybody wait at the start.

export const CalculateMortgageScreen = late(
  async () =>
    (await import('@/features/presentation/calculate-mortgage-screen/calculate-mortgage-screen'))
      .CalculateMortgageScreen,
);

export const CasePreviewMapScreen = late(
  async () =>
    (await import('@/features/presentation/case-preview-screens/case-preview-map-screen'))
      .CasePreviewMapScreen,
);

export const PresentationGallery = late(
  async () => (await import('@/features/presentation/galleries/presentation-gallery')).PresentationGallery,
);

export const PresentationMap = late(
  async () => (await import('@/features/presentation/presentation-map/presentation-map')).PresentationMap,
);

export const PresentationSoldGallery = late(
  async () =>
    (await import('@/features/presentation/galleries/presentation-sold-gallery')).PresentationSoldGallery,
);

function late<Props>(load: () => Promise<ComponentType<Props>>) {
  return lazy(async () => ({ default: await load() }));
}
