import { renderHook } from '@testing-library/react-native';
import type { Favorite } from '@/data-access/user/favorite';
import { mobileFavoritesStore } from '@/services/mobile-favorites/mobile-favorites-store';
import { setEntities } from '@/state/entity-store';
import { type LookedAtHome, useLookedAtHome } from './use-looked-at-home';

jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it('leads back to the home that people looked at, unless they have saved another one since', () => {
  const last: { current: LookedAtHome | undefined } = { current: undefined };
  const save = (...ids: string[]) =>
    mobileFavoritesStore.update(setEntities(ids.map((id) => ({ id }) as unknown as Favorite)));
  const open = (page = 1) => renderHook(() => useLookedAtHome(last, page)).result.current;
  save('second', 'first');
  open().look('first');
  expect(open().lookedAt).toBe('first');
  expect(open(2).lookedAt).toBeUndefined();
  save('third', 'second', 'first');
  expect(open().lookedAt).toBeUndefined();
});
