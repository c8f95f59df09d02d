/*
 * Writes the text of each home in a created world once and searches them all for slips of
 * language. A predicate that returns true marks the text as wrong.
 */
import { createWorld } from '../world/create-world';
import { type ListingText, listingText } from './listing-text';

const listings = createWorld().homes.map((home) => ({ home, text: listingText(home) }));

it.each<[string, (text: ListingText, whole: string) => boolean]>([
  ['a word that could not be filled in', (_, whole) => /[{}]|undefined|NaN| {2}/.test(whole)],
  [
    'an empty title or paragraph',
    ({ title, body }) =>
      body
        .split('\n\n')
        .concat(title)
        .some((part) => !part),
  ],
  ['a sentence that begins with a small letter', (_, whole) => /(^|[.?!] )[a-zæøå]/m.test(whole)],
  ['both "du" and "I"', (_, whole) => /\bdu\b/i.test(whole) && /(?<![.?!] |^)\bI\b/m.test(whole)],
])('never writes %s', (_, isWrong) => {
  const wrong = listings.filter(({ text }) => isWrong(text, `${text.title}\n${text.body}`));
  // An empty list passes; otherwise up to three of the offending texts show in the failure.
  expect(wrong.slice(0, 3).map(({ text }) => text)).toEqual([]);
});

it('speaks to tenants where there is nothing to buy', () => {
  // Only the bodies are searched here, not the titles.
  const texts = listings.filter(({ home }) => home.status === 'toRent').map(({ text }) => text.body);
  expect(texts.filter((text) => /til salg|nuværende ejere|salgsopstilling/.test(text))).toEqual([]);
});
