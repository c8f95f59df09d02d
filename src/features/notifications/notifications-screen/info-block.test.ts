import { infoBlock } from './info-block';

const NONE = { favorites: false, searches: false };
const rest = {
  isSignedIn: true,
  scope: 'all',
  hasSavedHomes: true,
  hasSavedSearches: true,
  consent: NONE,
} as const;

it.each([
  [{ isSignedIn: false }, 'signIn', /gemte søgninger!/],
  [{ isSignedIn: false, scope: 'favorites' }, 'signIn', /gemte boliger!/],
  [{ hasSavedHomes: false }, 'giveConsent', /ikke givet samtykke til .* opdateringer\.$/],
  [{ consent: { ...NONE, searches: true } }, undefined, /ingen nye .* søgninger og boliger\.$/],
  [{ hasSavedHomes: false, consent: { ...NONE, searches: true } }, 'search', /Gem en søgning eller bolig/],
  [{ hasSavedHomes: false, hasSavedSearches: false }, 'search', /Gem en søgning eller bolig/],
  [{ scope: 'savedSearches', consent: { ...NONE, favorites: true } }, 'giveConsent', /gemte søgninger\.$/],
  [{ scope: 'savedSearches', hasSavedSearches: false }, 'search', /Gem en søgning for/],
  [{ scope: 'favorites', consent: { ...NONE, favorites: true } }, undefined, /ingen nye .* boliger$/],
  [{ scope: 'favorites' }, 'giveConsent', /gemte boliger\.$/],
  [{ scope: 'favorites', consent: undefined }, undefined, /ingen nye/],
] as const)('tells why there is no news: %j', (change, action, description) => {
  const block = infoBlock({ ...rest, ...change });
  expect(block.action).toBe(action);
  expect(block.description).toMatch(description);
});
