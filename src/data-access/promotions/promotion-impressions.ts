import { type PromotionInteractionType, PromotionLimitPrecision } from '@/api-client/enums';
import type { PromotionLimit, PromotionRecord } from '@/api-client/records/promotion';

/** How often the user has seen or clicked one promotion in the current period. Times are in milliseconds. */
export type PromotionImpression = {
  serialID: string;
  promotionID: string;
  interactionType: PromotionInteractionType;
  precision: PromotionLimitPrecision;
  amount: number;
  createdAt: number;
  /** When the period began: counting leaves it alone. */
  updatedAt: number;
  hasReachedLimit?: boolean;
};

export type PromotionImpressions = Readonly<Record<string, PromotionImpression>>;

type Counted = Pick<PromotionImpression, 'promotionID' | 'interactionType'>;

/** What the user did. */
export type CountedInteraction = Counted & { amount?: number };

export const PROMOTIONS_IMPRESSIONS_MAX_SIZE = 1000;

const DAY_MS = 24 * 60 * 60 * 1000;
const PERIOD_MS: Record<PromotionLimitPrecision, number> = {
  [PromotionLimitPrecision.Day]: DAY_MS,
  [PromotionLimitPrecision.Week]: 7 * DAY_MS,
  [PromotionLimitPrecision.Month]: 30 * DAY_MS,
  [PromotionLimitPrecision.Year]: 365 * DAY_MS,
  [PromotionLimitPrecision.Millenium]: 1000 * 365 * DAY_MS,
};

export function buildPromotionImpressionKey({ promotionID, interactionType }: Counted): string {
  return `${promotionID}-${interactionType.toLowerCase()}`;
}

/** Whether the period has passed, so that counting starts again. */
export function isPromotionImpressionResetable({
  updatedAt = 0,
  precision,
}: Partial<Pick<PromotionImpression, 'updatedAt' | 'precision'>>): boolean {
  const periodMs = precision && PERIOD_MS[precision];
  return periodMs !== undefined && Date.now() - updatedAt > periodMs;
}

/** Counting begins anew for what can't be read: it would keep every promotion from this device for good. */
export function readImpressions(text: string | null): PromotionImpressions {
  try {
    const impressions = Object.entries<PromotionImpression | null>(JSON.parse(text ?? '{}') ?? {});
    return Object.fromEntries(
      impressions.flatMap(([key, impression]) => (impression?.promotionID ? [[key, impression]] : [])),
    );
  } catch (error) {
    console.warn('Failed to read how often promotions were seen due to:', error);
    return {};
  }
}

/** Makes room to count the promotions, and starts every period that is due. */
export function prepareImpressions(
  impressions: PromotionImpressions,
  promotions: readonly PromotionRecord[],
): PromotionImpressions {
  return startNewPeriods(dropOldest(addMissing(impressions, promotions)));
}

/** The series that the backend need not send. */
export function reachedSerialIDs(impressions: PromotionImpressions): string[] {
  return Object.values(impressions)
    .filter(({ serialID, hasReachedLimit }) => serialID && hasReachedLimit === true)
    .map(({ serialID }) => serialID);
}

export function isWithinCaps(impressions: PromotionImpressions, promotion: PromotionRecord): boolean {
  return limitsOf(promotion).every(({ interactionType, amount }) => {
    const key = buildPromotionImpressionKey({ promotionID: promotion.promotionID, interactionType });
    return amount > (impressions[key]?.amount ?? 0);
  });
}

/** Gives the same record when nobody limits this kind of interaction. */
export function countInteraction(
  impressions: PromotionImpressions,
  interaction: CountedInteraction,
  promotion: PromotionRecord,
): PromotionImpressions {
  const key = buildPromotionImpressionKey(interaction);
  const held = impressions[key];
  if (!held) return impressions;
  const amount = (held.amount ?? 0) + (interaction.amount ?? 1);
  const limit = limitsOf(promotion).find((each) => each.interactionType === interaction.interactionType);
  return { ...impressions, [key]: { ...held, amount, hasReachedLimit: amount >= (limit?.amount ?? 0) } };
}

function addMissing(impressions: PromotionImpressions, promotions: readonly PromotionRecord[]) {
  const now = Date.now();
  const all: Record<string, PromotionImpression> = { ...impressions };
  for (const promotion of promotions) {
    const { promotionID, serialID } = promotion;
    for (const { interactionType, precision } of limitsOf(promotion)) {
      all[buildPromotionImpressionKey({ promotionID, interactionType })] ??= {
        serialID,
        promotionID,
        interactionType,
        precision,
        amount: 0,
        createdAt: now,
        updatedAt: now,
      };
    }
  }
  return all;
}

function dropOldest(impressions: PromotionImpressions): PromotionImpressions {
  const all = Object.values(impressions);
  if (all.length <= PROMOTIONS_IMPRESSIONS_MAX_SIZE) return impressions;
  const newest = all
    .sort((one, other) => one.createdAt - other.createdAt)
    .slice(-PROMOTIONS_IMPRESSIONS_MAX_SIZE);
  return Object.fromEntries(
    newest.map((impression) => [buildPromotionImpressionKey(impression), impression]),
  );
}

function startNewPeriods(impressions: PromotionImpressions): PromotionImpressions {
  const updatedAt = Date.now();
  return Object.fromEntries(
    Object.entries(impressions).map(([key, impression]) => [
      key,
      isPromotionImpressionResetable(impression)
        ? { ...impression, amount: 0, updatedAt, hasReachedLimit: false }
        : impression,
    ]),
  );
}

function limitsOf({ limits }: PromotionRecord): readonly PromotionLimit[] {
  return limits.user ?? [];
}
