import { CASE_PLACEHOLDER, imageFromCase, isImageLink } from './image-from-case';

const image = (url: string, width = 600, height = 400) => ({
  imageSources: [{ url, size: { width, height } }],
});
const LINK = 'https://billeder.example/1.jpeg';

it.each([
  ['the own picture', { image: image(LINK), defaultImage: image('https://billeder.example/2.jpeg') }, LINK],
  ['the general one', { defaultImage: image(LINK) }, LINK],
  [
    'no other one for an own picture that is too small',
    { image: image(LINK, 300, 200), defaultImage: image(LINK) },
    CASE_PLACEHOLDER,
  ],
  ['a placeholder for a picture without an address', { image: image('/1.jpeg') }, CASE_PLACEHOLDER],
  ['a placeholder without a home', undefined, CASE_PLACEHOLDER],
])('shows %s', (_, listing, url) => {
  expect(imageFromCase(listing)).toBe(url);
});

it('knows a link from a path', () => {
  expect([LINK, '/1.jpeg', undefined].map(isImageLink)).toEqual([true, false, false]);
});
