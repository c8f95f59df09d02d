import { late } from './late';

// The code of these screens is loaded when somebody first opens one: few do, and everybody would wait for it at the start.

export const AboutAppScreen = late(
  async () => (await import('@/features/account/more/about-app-screen')).AboutAppScreen,
);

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

export const OnboardingScreen = late(
  async () => (await import('@/features/search/onboarding/onboarding-screen')).OnboardingScreen,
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
