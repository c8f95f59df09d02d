import type { SavedAddress } from '@/data-access/user/favorite';
import type { SavedCase } from '@/data-access/user/saved-home-lists';
import { groupPins, type PinGroup } from '@/foundation/mobile-utils/group-pins';

/**
 * A pin for each place with saved homes: of two above each other, nobody could press the lower one. A home by itself
 * shows its price, its rent, or what it was last sold for.
 */
export function toFavoritePins(
  onMarket: readonly SavedCase[],
  offMarket: readonly SavedAddress[],
): PinGroup[] {
  const cases = onMarket.map((home) => ({ ...home, id: home.caseID }));
  const addresses = offMarket
    .filter(({ coordinates }) => coordinates?.lat && coordinates.lon)
    .map((home) => ({
      ...home,
      cases: undefined,
      id: home.addressID,
      lastRegistrationPrice: home.registrations?.[0]?.amount ?? 0,
    }));
  return groupPins([...cases, ...addresses]);
}
