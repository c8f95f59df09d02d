import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { filter, race, take, timer } from 'rxjs';
import { UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { userSearchesStore } from '@/services/user-searches/user-searches-store';
import { Button } from '@/ui/ui-atoms/button/button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { leaveIntro } from './leave-intro';

const PATIENCE_MS = 5000;

/** Welcomes whoever has just signed in, and takes them back to what the login has interrupted. */
export function OnboardingIntro() {
  const navigation = useNavigation();
  const [isLeaving, setIsLeaving] = useState(false);
  const leave = useCallback(() => setIsLeaving(true), []);
  // Behind it lies the login, which would look as if it had failed.
  useClosedByBack(true, leave);

  useEffect(() => {
    if (!isLeaving) return;
    // Before the app knows who has signed in, the next heart would lead to the login once more.
    const isKnown$ = userQuery.status$.pipe(filter((status) => status === UserStatus.LoggedIn));
    const subscription = race(isKnown$, timer(PATIENCE_MS))
      .pipe(take(1))
      .subscribe(() => {
        const hasSavedSearches = userSearchesStore.value.savedSearches.length > 0;
        navigation.dispatch((state) => leaveIntro(state, hasSavedSearches));
      });
    return () => subscription.unsubscribe();
  }, [isLeaving, navigation]);

  return (
    <Page.Container backgroundColor={COLORS.bg.page}>
      <Page.Content scroll style={styles.page}>
        <View style={styles.column}>
          <Icon name="SignedIn" size="custom" style={styles.picture} />
          <Heading level={1} style={styles.title}>
            Tak fordi du loggede ind på Kalvora
          </Heading>
          <Text style={styles.text}>
            Nu kan du gemme dine søgninger og interessante boliger samt få besked, når der er nyt i dine
            søgninger eller boliger.
          </Text>
          <Button variant="secondary" fullWidth loading={isLeaving} onPress={leave}>
            Fortsæt
          </Button>
        </View>
      </Page.Content>
    </Page.Container>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', padding: SPACING.lg },
  column: { alignSelf: 'center', alignItems: 'center', gap: SPACING.lg, width: '100%', maxWidth: 400 },
  picture: { width: 220, height: 160 },
  title: { ...TYPE.headline, fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
  text: { ...TYPE.lead, textAlign: 'center', color: COLORS.content.secondary },
});
