import type { ResponsiveImage } from '@/api-client/records/image';
import { caseImageSizes } from '@/domain/shared-constants/image-sizes';
import { Chance } from '../world/chance';
import type { Home, RealtorChain } from '../world/world';

/*
 * Where the pictures stand, each in six sizes:
 *
 *     <origin>/images/<addressID>/<index>/<width>x<height>.webp        photos, 0 shows the house
 *     <origin>/images/<addressID>/floor-plan/<width>x<height>.webp
 *     <origin>/images/realtors/<branchID>/180x180.webp                 the logo of a chain, in this size only
 *
 * The app itself asks for two more, with the origin of the web site in front: /images/logos/<file> for the logos
 * of the banks, and /images/placeholders/case.jpeg for homes without a picture.
 */

/** Square, because the app shows it in a small square. */
export const CHAIN_LOGO_SIZE = { width: 180, height: 180 } as const;

export function photosOf(home: Home, origin: string, most = Number.POSITIVE_INFINITY): ResponsiveImage[] {
  const count = Math.min(countPhotos(home), most);
  return Array.from({ length: count }, (_, index) => homeImage(home, origin, String(index)));
}

export function floorPlansOf(home: Home, origin: string): ResponsiveImage[] {
  const hasPlan = home.livingArea > 0 && home.seed % 4 !== 0;
  return hasPlan ? [homeImage(home, origin, 'floor-plan')] : [];
}

export function logoOf({ branchID }: RealtorChain, origin: string): ResponsiveImage {
  const url = `${origin}/images/realtors/${branchID}/${CHAIN_LOGO_SIZE.width}x${CHAIN_LOGO_SIZE.height}.webp`;
  return { imageSources: [{ url, size: CHAIN_LOGO_SIZE, mimeType: 'image/webp' }] };
}

function homeImage({ addressID }: Home, origin: string, picture: string): ResponsiveImage {
  return {
    imageSources: caseImageSizes.map((size) => ({
      url: `${origin}/images/${addressID}/${picture}/${size.width}x${size.height}.webp`,
      size,
      mimeType: 'image/webp',
    })),
  };
}

/** A plot has little to show, and some realtors took a single photo. The card of a highlighted home has room for three. */
function countPhotos({ addressID, livingArea, isHighlighted }: Home) {
  const chance = new Chance(`${addressID}/photos`);
  const hasOne = chance.happens(0.06);
  const count = Math.round(livingArea === 0 ? chance.between(2, 4) : chance.between(6, 22));
  return Math.max(isHighlighted ? 3 : 1, hasOne ? 1 : count);
}
