import type { ResponsiveImage } from '@/api-client/records/image';
import { casePictures } from './case-pictures';

it('shows the floor plans after the pictures, and whole', () => {
  const image = (url: string): ResponsiveImage => ({
    imageSources: [{ url, size: { width: 1440, height: 960 } }],
  });
  const pictures = casePictures({
    images: [image('https://billeder.test/stue.jpeg')],
    floorPlanImages: [image('https://billeder.test/plan.jpeg')],
  });
  expect(pictures).toEqual([
    { url: 'https://billeder.test/stue.jpeg', fit: 'cover' },
    { url: 'https://billeder.test/plan.jpeg', fit: 'contain' },
  ]);
});
