/*
 * Covers one word, several words with stray spaces, an e-mail address and empty text.
 */
import { generateInitials } from './generate-initials';

it.each([
  ['ny bruger', 'NB'],
  ['bolig', 'BO'],
  ['kontakt@mail.example', 'KO'],
  [' a b c ', 'AC'],
  ['', ''],
])('takes the initials of "%s"', (name, initials) => {
  expect(generateInitials(name)).toBe(initials);
});
