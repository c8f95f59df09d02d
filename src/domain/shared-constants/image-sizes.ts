/** In pixels. */
export type ImageSize = { width: number; height: number };

/** The backend delivers every picture of a home in all of these. */
export const caseImageSizes: readonly ImageSize[] = [
  { width: 100, height: 80 },
  { width: 143, height: 118 },
  { width: 300, height: 200 },
  { width: 600, height: 400 },
  { width: 600, height: 600 },
  { width: 1440, height: 960 },
];
export const realtorImageSizes: readonly ImageSize[] = [{ width: 1440, height: 960 }];

/** Relative to the web site's origin. */
export const caseImagePlaceholder = '/images/placeholders/case.jpeg';
export const realtorImagePlaceholder = caseImagePlaceholder;
