/*
 * Covers Danish letters, runs of spaces, a dot that stays and a slash that is encoded.
 */
import { toURLSafe } from './to-url-safe';

it.each([
  ['Aarhus C', 'aarhus-c'],
  ['Østerbro', 'oesterbro'],
  ['Kgs. Lyngby', 'kgs.-lyngby'],
  ['Sønder  Omme', 'soender-omme'],
  ['Villa/Rækkehus', 'villa%2Fraekkehus'],
])('writes %s as a word of a web address', (text, word) => {
  expect(toURLSafe(text)).toBe(word);
});
