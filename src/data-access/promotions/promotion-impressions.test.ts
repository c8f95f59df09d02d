import type { PromotionLimitPrecision } from '@/api-client/enums';
import type { PromotionRecord } from '@/api-client/records/promotion';
import {
  countInteraction,
  isPromotionImpressionResetable,
  isWithinCaps,
  PROMOTIONS_IMPRESSIONS_MAX_SIZE,
  prepareImpressions,
  reachedSerialIDs,
} from './promotion-impressions';

const DAY_MS = 86_400_000;
const NOW = Date.UTC(2026, 0, 1);
const clock = jest.spyOn(Date, 'now').mockReturnValue(NOW);
beforeEach(() => clock.mockReturnValue(NOW));

it.each<[string, number]>([
  ['day', DAY_MS],
  ['week', 7 * DAY_MS],
  ['month', 30 * DAY_MS],
  ['year', 365 * DAY_MS],
])('starts a new %s once the old one has passed', (precision, periodMs) => {
  const isResetable = (age: number) =>
    isPromotionImpressionResetable({
      updatedAt: NOW - age,
      precision: precision as PromotionLimitPrecision,
    });
  expect([isResetable(periodMs), isResetable(periodMs + 1)]).toEqual([false, true]);
});

const promotion = (promotionID: string, views: number, clicks = 9) =>
  ({
    promotionID,
    serialID: `series-${promotionID}`,
    limits: {
      user: [
        { interactionType: 'view', precision: 'day', amount: views },
        { interactionType: 'click', precision: 'day', amount: clicks },
      ],
    },
  }) as PromotionRecord;

it('holds a promotion back from its last allowed view until the next day', () => {
  const [shown, forbidden] = [promotion('17', 2), promotion('18', 0)];
  const view = { promotionID: '17', interactionType: 'view' } as const;
  let impressions = prepareImpressions({}, [shown, forbidden]);
  expect(Object.keys(impressions)).toEqual(['17-view', '17-click', '18-view', '18-click']);
  expect(isWithinCaps(impressions, forbidden)).toBe(false);

  impressions = countInteraction(impressions, view, shown);
  expect([isWithinCaps(impressions, shown), reachedSerialIDs(impressions)]).toEqual([true, []]);
  impressions = countInteraction(impressions, view, shown);
  expect([isWithinCaps(impressions, shown), reachedSerialIDs(impressions)]).toEqual([false, ['series-17']]);

  clock.mockReturnValue(NOW + DAY_MS + 1);
  impressions = prepareImpressions(impressions, []);
  expect([isWithinCaps(impressions, shown), reachedSerialIDs(impressions)]).toEqual([true, []]);
});

it('makes room for new promotions by forgetting the oldest', () => {
  const old = Array.from({ length: PROMOTIONS_IMPRESSIONS_MAX_SIZE / 2 }, (_, index) =>
    promotion(`${index}`, 1),
  );
  const full = prepareImpressions({}, old);
  clock.mockReturnValue(NOW + 1);
  const impressions = prepareImpressions(full, [promotion('new', 1)]);
  expect(Object.keys(impressions)).toHaveLength(PROMOTIONS_IMPRESSIONS_MAX_SIZE);
  expect(impressions).toMatchObject({ 'new-view': {}, 'new-click': {} });
});
