import type { Case } from '@/api-client/records/case';
import { settings } from '@/settings';
import { savedHomeToast } from './saved-home-toast';

const picture = (url: string, width = 100, height = 80) => ({
  imageSources: [{ url, size: { width, height } }],
});
const placeholder = `${settings.webOrigin}/images/placeholders/case.jpeg`;

it.each<[string, Partial<Case> | undefined, string | undefined]>([
  ['the main picture', { defaultImage: picture('https://a'), images: [picture('https://b')] }, 'https://a'],
  ['a picture of the portal itself', { images: [picture('/b.jpeg')] }, `${settings.webOrigin}/b.jpeg`],
  ['the only picture, in whatever size', { image: picture('https://c', 600, 400) }, 'https://c'],
  ['the placeholder where the small size is missing', { images: [picture('https://d', 9, 9)] }, placeholder],
  ['the placeholder where there are no pictures', { images: [] }, placeholder],
  ['no picture of a home that is not on the market', undefined, undefined],
])('shows %s', (_, listing, imageUrl) => {
  const toast = savedHomeToast(listing as Case | undefined);
  expect(toast).toMatchObject({
    title: 'Boligen er gemt',
    ...(imageUrl && { variant: 'favorites', imageUrl }),
  });
  if (!imageUrl) expect(toast).not.toHaveProperty('variant');
});
