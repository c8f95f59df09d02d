import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '../foundation/routes';
import { Heading } from '../ui/ui-atoms/heading/heading';
import { IconButton } from '../ui/ui-atoms/icon-button/icon-button';
import { COLORS } from '../ui-assets/colors';
import { Icon } from '../ui-assets/icon/icon';
import { SPACING } from '../ui-assets/spacing';
import { TYPE } from '../ui-assets/type';

const TITLES: { [Name in RouteName]?: string } = {
  OnboardingSaveSearch: 'Gem din søgning',
  Search: 'Søg',
  NotificationsIndex: 'Notifikationer',
  NotificationsSearch: 'Nyt i din søgning',
  favorites: 'Gemt',
  'More/index': 'Mere',
  MoreAboutApp: 'Om app’en',
  MoreConsent: 'Email og notifikationer',
};

/** Stands in for a screen that is still to come: its title and the way back. */
export function PlannedScreen() {
  const navigation = useNavigation();
  const { name } = useRoute();
  return (
    <View style={styles.page}>
      {navigation.canGoBack() && (
        <IconButton aria-label="Tilbage" onPress={navigation.goBack}>
          <Icon name="ArrowLeft" style={{ color: COLORS.content.primary }} />
        </IconButton>
      )}
      <Heading level={1} style={styles.title}>
        {TITLES[name as RouteName]}
      </Heading>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    backgroundColor: COLORS.bg.page,
    paddingHorizontal: SPACING.lg,
    paddingTop: SPACING.xxl,
    gap: SPACING.md,
  },
  title: { ...TYPE.headline, fontWeight: 'bold', color: COLORS.content.primary },
});
