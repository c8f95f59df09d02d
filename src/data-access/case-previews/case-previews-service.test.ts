import { firstValueFrom } from 'rxjs';
import { CasePreviewInteractionInteractionSourceEnum, CasePreviewInteractionType } from '@/api-client/enums';
import { searchService } from '@/data-access/search/search-service';
import { startForTests } from '../../../sample-backend/start-for-tests';
import { until } from '../../../sample-backend/until-for-tests';
import { casePreviewsService } from './case-previews-service';

const interaction = {
  interactionType: CasePreviewInteractionType.ClickFavorite,
  interactionSource: CasePreviewInteractionInteractionSourceEnum.AndroidApp,
};

let backend: Awaited<ReturnType<typeof startForTests>>;
beforeAll(async () => {
  backend = await startForTests();
});
afterAll(() => backend.close());
beforeEach(() => backend.reset());

it('opens a home that comes soon from the list', async () => {
  const { previews } = await firstValueFrom(searchService.searchListPreviews({ perPage: 1 }));
  const previewID = previews[0]?.previewID ?? '';
  expect(await firstValueFrom(casePreviewsService.fetchById(previewID))).toMatchObject({ previewID });
});

it('goes on reporting events after one was lost', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await backend.disturb({ path: '/previews/lost/interaction', status: 500 });
  casePreviewsService.interaction$.next({ previewID: 'lost', interaction });
  await until(() => warn.mock.calls.length > 0);
  expect(warn.mock.calls).toEqual([
    ['Failed to register case preview interaction for "lost" due to:', expect.any(Error)],
  ]);
  // Nobody is led away from what they read.
  expect(warn.mock.calls[0]?.[1].request.isToPortal).toBe(false);
  casePreviewsService.interaction$.next({ previewID: 'next', interaction });
  await until(async () => (await backend.requests()).length === 2);
  expect((await backend.requests()).at(-1)?.path).toBe('/previews/next/interaction');
});

it('tells of the visitor only what it knows', async () => {
  await firstValueFrom(
    casePreviewsService.registerInteraction('a', interaction, undefined, { clientIP: '::1' }),
  );
  const [{ headers } = { headers: [] }] = await backend.requests();
  expect(headers.filter((name) => name.startsWith('x-kv'))).toEqual(['x-kv-client-ip']);
});
