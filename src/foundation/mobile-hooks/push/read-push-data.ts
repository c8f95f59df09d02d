import { InteractionType } from '@/api-client/enums';
import type { Interaction } from '@/api-client/records/interaction';
import type { PushMessage } from '@/platform/push/push';
import { resolveInteractionSource } from '../../mobile-utils/interaction-source';
import type { NavigateArguments } from '../../routes';

type PushData = NonNullable<PushMessage['data']>;

/** What the backend calls the news about a saved home, and as what a tap on it is reported. */
const INTERACTIONS: ReadonlyMap<string | undefined, InteractionType> = new Map([
  ['favorite_property_on_market', InteractionType.ClickSavedAddressOnMarketAgain],
  ['favorite_property_off_market', InteractionType.ClickSavedAddressNotOnMarketAnymore],
  ['favorite_property_registered', InteractionType.ClickSavedAddressSaleRegistred],
]);

export function toInteraction({ action, caseID, addressID }: PushData): Interaction | undefined {
  const type = INTERACTIONS.get(action);
  if (!type || !addressID) return undefined;
  return { type, source: resolveInteractionSource(false), ...(caseID ? { caseID } : { addressID }) };
}

export function toRoute({ route, caseID, addressID }: PushData): NavigateArguments | undefined {
  if (route === 'address' && caseID) {
    return ['PresentationOnMarketAddress', { caseID, fromPushNotification: true }];
  }
  if (route === 'sold-address' && addressID) {
    return ['PresentationSoldAddress', { addressID, fromPushNotification: true }];
  }
  return undefined;
}
