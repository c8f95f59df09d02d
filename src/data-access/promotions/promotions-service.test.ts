import { defer, delay, filter, firstValueFrom, lastValueFrom, map, of, throwError, toArray } from 'rxjs';
import { DisplayOn, PromotionInteractionSource, PromotionInteractionType } from '@/api-client/enums';
import type { PromotionRecord } from '@/api-client/records/promotion';
import { reset } from '@/state/entity-store';
import { startForTests } from '../../../sample-backend/start-for-tests';
import type { PromotionImpressions } from './promotion-impressions';
import { promotionsQuery } from './promotions-query';
import { promotionsService } from './promotions-service';
import { promotionsSessionService } from './promotions-session-service';
import { promotionsStore } from './promotions-store';

const { PropertyDetailPage, FrontPage } = DisplayOn;
const STORAGE_MS = 10;

let backend: Awaited<ReturnType<typeof startForTests>>;
let everyPromotion: PromotionRecord[];
/** One that may be seen so and so often a day. */
let limited: PromotionRecord;
let stored: string | null;

const storage = {
  getItem: () => defer(() => of(stored)).pipe(delay(STORAGE_MS)),
  setItem: (_key: string, text: string) =>
    of(undefined).pipe(
      delay(STORAGE_MS),
      map(() => {
        stored = text;
      }),
    ),
};

beforeAll(async () => {
  for (const level of ['log', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  backend = await startForTests();
  promotionsSessionService.storageService = { getSessionID: () => of('session-1') };
  promotionsSessionService.start();
  everyPromotion = await firstValueFrom(promotionsService.fetchPromotions(10));
  const found = everyPromotion.find(({ limits }) => limits.user);
  if (!found) throw new Error('The sample promotions lack one with a limit');
  limited = found;
});
afterAll(() => backend.close());

beforeEach(async () => {
  await backend.reset();
  stored = null;
  promotionsStore.update(reset());
  promotionsService.storageService = storage;
  promotionsService.connect();
});
afterEach(() => promotionsService.disconnect());

it('shows the first promotions of a page and counts how often they are seen', async () => {
  promotionsService.updateParams({ limit: 2, displayOn: PropertyDetailPage });
  expect(await shownOn(PropertyDetailPage)).toEqual(idsOf(everyPromotion.slice(0, 2)));

  // Both come into view together.
  const statuses = await Promise.all([view(limited), view(limited)]);
  expect(statuses).toEqual([[expect.any(Number)], [expect.any(Number)]]);
  expect(impressions()[`${limited.promotionID}-view`]).toMatchObject({ amount: 2, hasReachedLimit: false });
});

it.each(['{"half', 'null', '{"a-view":null,"b-view":5}'])('starts counting anew after %s', async (kept) => {
  jest.spyOn(console, 'warn').mockImplementation();
  stored = kept;
  promotionsService.updateParams({ limit: 2, displayOn: PropertyDetailPage });
  expect(await shownOn(PropertyDetailPage)).toEqual(idsOf(everyPromotion.slice(0, 2)));
});

it('asks for more in place of a promotion that was seen often enough, and never for that one again', async () => {
  storeViews(limited, limited.limits.user?.[0]?.amount ?? 0);
  const others = everyPromotion.filter(({ promotionID }) => promotionID !== limited.promotionID);
  promotionsService.updateParams({ limit: 2, displayOn: PropertyDetailPage });
  expect(await shownOn(PropertyDetailPage)).toEqual(idsOf(others.slice(0, 2)));
  expect(await asked()).toMatchObject([{ limit: '2' }, { limit: '3' }]);

  await firstValueFrom(
    promotionsService.updateImpression(
      { promotionID: limited.promotionID, interactionType: PromotionInteractionType.View },
      limited,
    ),
  );
  await backend.reset();
  promotionsService.updateParams({ limit: 2, displayOn: FrontPage });
  expect(await shownOn(FrontPage)).toEqual(idsOf(others.slice(0, 2)));
  expect(await asked()).toMatchObject([{ limit: '2', exclude: limited.serialID, sessionID: 'session-1' }]);
});

it('never goes back to a page that has been left', async () => {
  storeViews(limited, 1000);
  promotionsService.updateParams({ limit: 2, displayOn: PropertyDetailPage });
  await firstValueFrom(promotionsQuery.results$.pipe(filter(({ length }) => length > 0)));
  promotionsService.updateParams({ limit: 1, displayOn: FrontPage });
  await shownOn(FrontPage);
  expect(promotionsStore.value.params).toMatchObject({ displayOn: FrontPage, limit: 1 });
});

it('does without promotions when the storage fails, until it is connected again', async () => {
  promotionsService.storageService = { ...storage, getItem: () => throwError(() => new Error('full')) };
  promotionsService.updateParams({ limit: 1, displayOn: FrontPage });
  expect(console.error).toHaveBeenCalledWith('Failed to fetch promotions due to:', new Error('full'));

  promotionsService.storageService = storage;
  promotionsService.connect();
  expect(await shownOn(FrontPage)).toHaveLength(1);
});

it('leaves out a promotion that tells no limits, and goes on with the next pages', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const [first, second] = everyPromotion;
  const promotions = [
    { ...first, limits: undefined },
    second,
    { ...second, promotionID: 'unlimited', limits: { user: 'ingen' } },
  ];
  await backend.disturb({ path: '/promotion', body: { promotions }, times: 1 });
  promotionsService.updateParams({ limit: 3, displayOn: PropertyDetailPage });
  expect(await shownOn(PropertyDetailPage)).toEqual([second?.promotionID, 'unlimited']);
  promotionsService.updateParams({ limit: 1, displayOn: FrontPage });
  expect(await shownOn(FrontPage)).toHaveLength(1);
});

it('shows the last promotions again when the backend fails', async () => {
  promotionsService.updateParams({ limit: 1, displayOn: FrontPage });
  const shown = await shownOn(FrontPage);
  await backend.disturb({ path: '/promotion', status: 500, times: 1 });
  promotionsService.resetPromotions();
  promotionsService.updateParams({ limit: 1, displayOn: FrontPage, price: 1 });
  expect(await shownOn(FrontPage)).toEqual(shown);
  promotionsService.updateParams({ limit: 2, displayOn: PropertyDetailPage });
  expect(await shownOn(PropertyDetailPage)).toHaveLength(2);
});

function shownOn(displayOn: DisplayOn) {
  return firstValueFrom(
    promotionsQuery.selectByDisplayOn(displayOn).pipe(
      filter(({ length }) => length > 0),
      map(idsOf),
    ),
  );
}

const idsOf = (promotions: readonly PromotionRecord[]) => promotions.map(({ promotionID }) => promotionID);

function view({ promotionID }: PromotionRecord) {
  const report = {
    promotionID,
    type: PromotionInteractionType.View,
    source: PromotionInteractionSource.IosApp,
  };
  return lastValueFrom(promotionsService.registerInteraction(report).pipe(toArray()));
}

const impressions = (): PromotionImpressions => JSON.parse(stored ?? '{}');

function storeViews({ promotionID, serialID }: PromotionRecord, amount: number) {
  const now = Date.now();
  const record = { promotionID, serialID, interactionType: 'view', precision: 'day', amount };
  stored = JSON.stringify({ [`${promotionID}-view`]: { ...record, createdAt: now, updatedAt: now } });
}

async function asked() {
  return (await backend.requests()).filter(({ path }) => path === '/promotion').map(({ query }) => query);
}
