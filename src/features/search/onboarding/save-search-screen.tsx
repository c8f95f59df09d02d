import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { mobileFormatSearchName } from '@/foundation/mobile-utils/mobile-format-search-name';
import { useDimensions } from '@/platform/device/use-dimensions';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { userSearchesQuery } from '@/services/user-searches/user-searches-query';
import { useStored } from '@/state/use-stored';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { useHitCount } from '../filters/use-hit-count';
import { FlowActions } from './flow-actions';
import { OnboardingSaveSearchPrompt } from './onboarding-save-search-prompt';

const LOW_BELOW_HEIGHT = 640;

/** The end of the introduction: the first search can be saved, and its homes are one press away. */
export function SaveSearchScreen() {
  const { navigate } = useNavigation();
  const activeSearch = useStored(userSearchesQuery.activeSearch$);
  const hitCount = useHitCount();
  // Until then the count is that of the answers before the last one.
  const isCounted = !useStored(mobileSearchQuery.loading.results$);
  // The button has to be in sight.
  const isLow = useDimensions('window').height < LOW_BELOW_HEIGHT;
  return (
    <Page.Container backgroundColor={COLORS.bg.page}>
      <Page.Content scroll style={styles.page}>
        <View style={styles.column}>
          <Icon name="OnboardingSearch" size="custom" style={isLow ? styles.smallPicture : styles.picture} />
          {activeSearch && (
            <Text style={styles.text}>
              {isCounted && hitCount !== undefined && (
                <>
                  <Text style={styles.count}>{formatNumber(hitCount)} boliger</Text>,{' '}
                </>
              )}
              {mobileFormatSearchName(activeSearch)}
            </Text>
          )}
          <Heading level={1} style={styles.title}>
            Lad os gemme din søgning
          </Heading>
          <OnboardingSaveSearchPrompt />
        </View>
      </Page.Content>
      <FlowActions label="Fortsæt" onGoOn={() => navigate('SearchResults')} />
    </Page.Container>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', padding: SPACING.lg },
  column: { alignSelf: 'center', alignItems: 'center', gap: SPACING.lg, width: '100%', maxWidth: 400 },
  picture: { width: 220, height: 160 },
  smallPicture: { width: 132, height: 96 },
  text: { ...TYPE.lead, textAlign: 'center', color: COLORS.content.primary },
  count: { fontWeight: 'bold' },
  title: { ...TYPE.headline, fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
});
