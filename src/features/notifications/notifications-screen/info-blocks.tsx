import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { userQuery } from '@/data-access/user/user-query';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { userSearchesQuery } from '@/services/user-searches/user-searches-query';
import { useStored } from '@/state/use-stored';
import { OnceUserIsKnown } from '@/ui/connected/missing-answer/once-user-is-known';
import { Button } from '@/ui/ui-atoms/button/button';
import { NotificationsEmptySection } from '@/ui/ui-molecules/notifications-empty-section/notifications-empty-section';
import { SPACING } from '@/ui-assets/spacing';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { type InfoAction, infoBlock } from './info-block';

/** Why there is no news, and what to do about it. */
export function InfoBlocks() {
  const { navigate } = useNavigation();
  const user = useStored(userQuery.user$);
  const consent = useStored(userQuery.consent$);
  const scope = useStored(notificationsQuery.scope$);
  const addressIDs = useStored(mobileFavoritesQuery.addressIDs$);
  const previewIDs = useStored(mobileFavoritesQuery.previewIDs$);
  const searches = useStored(userSearchesQuery.savedSearches$);
  const { action, ...block } = infoBlock({
    isSignedIn: !!user,
    scope,
    hasSavedHomes: addressIDs.length + previewIDs.length > 0,
    hasSavedSearches: searches.length > 0,
    consent,
  });

  const openLogin = () => navigate('Login');
  const buttons: Record<InfoAction, ReactNode> = {
    signIn: (
      <>
        <Button variant="primary" onPress={openLogin}>
          Opret profil
        </Button>
        <Button variant="secondary" onPress={openLogin}>
          Log ind
        </Button>
      </>
    ),
    giveConsent: (
      <Button variant="secondary" onPress={() => navigate('More', { screen: 'MoreConsent' })}>
        Giv samtykke
      </Button>
    ),
    search: (
      <Button variant="secondary" onPress={() => navigate('Search')}>
        Lav en søgning her
      </Button>
    ),
  };
  return (
    <OnceUserIsKnown>
      <ScrollView contentContainerStyle={styles.page}>
        <NotificationsEmptySection {...block}>
          {action && <View style={styles.buttons}>{buttons[action]}</View>}
        </NotificationsEmptySection>
      </ScrollView>
    </OnceUserIsKnown>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: SPACING.lg },
  buttons: { alignSelf: 'center', gap: SPACING.sm, width: '100%', maxWidth: 400, marginTop: SPACING.lg },
});
