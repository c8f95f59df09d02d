import type { Case } from '@/api-client/records/case';
import { groupPins } from '@/foundation/mobile-utils/group-pins';
import type { NotificationsState } from '../mobile-notifications/notifications-store';
import { scopeOf } from './scope-of';

type Cases = Pick<NotificationsState['search']['cases'], 'isNew' | 'priceChanges'>;

/** One pin for each place: of two above each other, nobody could press the lower one. */
export function toSearchPins({ isNew, priceChanges }: Cases) {
  const homes = withoutRepeated([...isNew, ...priceChanges]);
  const [first] = homes;
  return {
    pins: groupPins(homes.map((home) => ({ ...home, id: home.caseID }))),
    scope: first && scopeOf(first),
  };
}

/** A new home may have changed its price already. */
export function withoutRepeated(homes: readonly Case[]): Case[] {
  return [...new Map(homes.map((home) => [home.caseID, home])).values()];
}
