import { CommonActions } from '@react-navigation/core';
import { interactionsService } from '@/data-access/interactions/interactions-service';
import type { PushMessage } from '@/platform/push/push';
import { type NavigationRef, whenNavigationReady } from '../../mobile-app-state/when-navigation-ready';
import type { RouteName } from '../../routes';
import { logEvent } from '../analytics-hooks/analytics-events';
import { toInteraction, toRoute } from './read-push-data';

const PRESENTATIONS: readonly string[] = [
  'PresentationOnMarketAddress',
  'PresentationSoldAddress',
] satisfies RouteName[];

/** Somebody tapped a notification: reports it, and opens the home that it is about. */
export async function openFromNotification(message: PushMessage | null, navigation?: NavigationRef) {
  console.log('[onOpenFromNotification] remoteMessage: ', JSON.stringify(message));
  if (!message?.data) return;

  logEvent('notification', { type: 'push' });
  const interaction = toInteraction(message.data);
  if (interaction) interactionsService.register(interaction);

  if (!navigation) return;
  await whenNavigationReady(navigation);
  // A presentation that is open, be it below its pictures, would only be given the other home: back would lead to
  // neither, and nobody would count the visit.
  if (navigation.getRootState()?.routes.some(({ name }) => PRESENTATIONS.includes(name))) {
    navigation.dispatch(CommonActions.navigate('search'));
  }
  const [name, params] = toRoute(message.data) ?? [];
  if (name) navigation.dispatch(CommonActions.navigate(name, params));
}
