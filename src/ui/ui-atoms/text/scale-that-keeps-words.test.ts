import { scaleThatKeepsWords } from './scale-that-keeps-words';

it.each([
  ['short words grow with all other texts', 'Pris og udvikling', 272, 1.5],
  ['a long word grows as far as it fits', 'Indflytningsklart rækkehus', 272, 1.19],
  ['nothing becomes smaller than usual', 'Indflytningsklart rækkehus', 120, 1],
])('%s', (_, text, width, scale) => {
  expect(scaleThatKeepsWords(text, 24, width)).toBeCloseTo(scale, 2);
});
