import type { Case } from '@/api-client/records/case';
import { groupPins } from '@/foundation/mobile-utils/group-pins';
import type { NotificationsState } from '../mobile-notifications/notifications-store';
import { scopeOf } from './scope-of';

type Cases = NotificationsState['search']['cases'];

/** One pin for each place: of two above each other, nobody could press the lower one. */
export function toSearchPins({ isNew, priceChanges, previews }: Cases) {
  const homes = withoutRepeated([...isNew, ...priceChanges]);
  const [first] = homes;
  const pins = groupPins(homes.map((home) => ({ ...home, id: home.caseID })));
  return {
    pins,
    scope: first && scopeOf(first),
    countWithoutPlace: homes.length + previews.length - pins.flat().length,
  };
}

/** A new home may have changed its price already. */
export function withoutRepeated(homes: readonly Case[]): Case[] {
  return [...new Map(homes.map((home) => [home.caseID, home])).values()];
}
