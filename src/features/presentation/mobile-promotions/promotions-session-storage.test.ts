import { firstValueFrom } from 'rxjs';
import { createMemoryStorage } from '@/platform/storage/memory-storage';
import { installStorage, storage } from '@/platform/storage/storage';
import { promotionsSessionStorage } from './promotions-session-storage';

const HALF_AN_HOUR_MS = 1_800_000;
const NOW = 1_790_000_000_000;
const UUID = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;

it.each([
  ['half an hour old', `old;${NOW - HALF_AN_HOUR_MS}`, true],
  ['older than that', `old;${NOW - HALF_AN_HOUR_MS - 1}`, false],
  ['without a readable time', 'old;soon', true],
  ['empty', '', false],
])('goes on with a session that is %s: %s', async (_case, stored, goesOn) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  installStorage(createMemoryStorage({ promotions_session: stored }));
  const id = await firstValueFrom(promotionsSessionStorage.getSessionID());

  expect(id).toMatch(goesOn ? /^old$/ : UUID);
  expect(await storage.getItem('promotions_session')).toBe(goesOn ? stored : `${id};${NOW}`);
});
