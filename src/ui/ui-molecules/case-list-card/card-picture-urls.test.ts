import type { ResponsiveImage } from '@/api-client/records/image';
import { settings } from '@/settings';
import { cardPictureUrls } from './card-picture-urls';

const picture = (url: string, width = 600): ResponsiveImage => ({
  imageSources: [{ url, size: { width, height: 400 } }],
});

it('shows the single picture of a home before its list, and finds relative ones at the web site', () => {
  const images = [picture('https://billeder.test/1.jpeg'), picture('/2.jpeg')];
  expect(cardPictureUrls({ images })).toEqual([
    'https://billeder.test/1.jpeg',
    `${settings.webOrigin}/2.jpeg`,
  ]);
  expect(cardPictureUrls({ image: picture('https://billeder.test/3.jpeg'), images })).toEqual([
    'https://billeder.test/3.jpeg',
  ]);
});

it('shows a placeholder for all when one picture lacks the size of a card', () => {
  const images = [picture('https://billeder.test/1.jpeg'), picture('https://billeder.test/2.jpeg', 300)];
  expect(cardPictureUrls({ images })).toEqual([`${settings.webOrigin}/images/placeholders/case.jpeg`]);
});
