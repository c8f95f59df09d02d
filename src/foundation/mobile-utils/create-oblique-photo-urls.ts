import { settings } from '@/settings';

export const ObliquePhotoDirection = { North: 'n', East: 'e', South: 's', West: 'w', Top: 't' } as const;
export type ObliquePhotoDirection = (typeof ObliquePhotoDirection)[keyof typeof ObliquePhotoDirection];

/** Photos of an address from the air, one from each side. */
export function createObliquePhotoUrls(addressID: string | null | undefined): string[] {
  if (!addressID) return [];
  return Object.values(ObliquePhotoDirection).map(
    (direction) => `${settings.imageOrigin}/address/${addressID}/oblique?direction=${direction}`,
  );
}
