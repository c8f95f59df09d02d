/*
 * Checks which sections are shown and what a press on a heart leads to.
 */
import type { UserSearch } from '@/domain/search/user-search';
import { heartAction, searchSections } from './search-sections';

/**
 * Has no `isSaved`, which must count as not saved.
 */
const search: UserSearch = { searchID: '7', query: {}, metadata: { name: 'Vejle' } };

it('shows only the lists that hold something', () => {
  expect(searchSections([], [search])).toEqual([{ title: 'Seneste søgninger', data: [search] }]);
  expect(searchSections([], [])).toEqual([]);
});

// Being signed out outweighs a saved search, and a saved search with a blank ID is saved anew
// rather than removed.
it.each([
  ['signIn', { ...search, isSaved: true }, false],
  ['unsave', { ...search, isSaved: true }, true],
  ['save', { ...search, isSaved: true, searchID: '' }, true],
  ['save', search, true],
])('answers the heart with "%s"', (action, pressed, isSignedIn) => {
  expect(heartAction(pressed, isSignedIn)).toBe(action);
});
