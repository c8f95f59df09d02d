import { StyleSheet, View } from 'react-native';
import { Page } from '@/legacy-ui/templates/page/page';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { PredefinedSearches } from '../quick-start/predefined-searches';
import '../home-service';
import { SearchesSummary } from '../searches-summary/searches-summary';
import { Street } from './street';

/** Where every search starts. */
export function HomeScreen() {
  return (
    <Page.Container>
      <Page.Header style={styles.header}>
        <Icon name="Kalvora" size="custom" style={styles.logo} />
      </Page.Header>
      <Page.Content scroll style={styles.content}>
        <View style={styles.column}>
          <PredefinedSearches scope="on_market" />
          <SearchesSummary />
        </View>
        <Street />
      </Page.Content>
    </Page.Container>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingVertical: SPACING.lg },
  logo: { width: 148, height: 32 },
  content: { justifyContent: 'space-between', gap: SPACING.xl, backgroundColor: COLORS.white },
  column: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    gap: SPACING.xl,
    paddingTop: SPACING.lg,
    paddingHorizontal: SPACING.md,
  },
});
