import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { userSearchesQuery } from '@/services/user-searches/user-searches-query';
import { useStored } from '@/state/use-stored';
import { keyPresses } from '@/ui/ui-atoms/press-area/key-presses';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

/**
 * Tells those who have agreed to news about their saved searches why there may be none: each search has alerts of its
 * own, which end when the consent is taken back, and stay off when it is given again.
 */
export function SilentSearches() {
  const { navigate } = useNavigation();
  const searches = useStored(userSearchesQuery.savedSearches$);
  const silent = searches.filter(
    ({ metadata: { subscribe } }) => subscribe?.email === false && subscribe.pushNotification === false,
  );
  if (silent.length === 0) return null;
  const openSearches = () => navigate('favorites', { tab: 'searches' });
  return (
    <Text role="status" style={styles.note}>
      {`Email og push er slået fra for ${silent.length} af dine gemte søgninger. Du kan slå dem til under `}
      <Text role="link" style={styles.link} onPress={openSearches} {...keyPresses('link', openSearches)}>
        Gemte
      </Text>
      .
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { ...TYPE.body, marginTop: SPACING.md, color: COLORS.content.primary },
  link: { fontWeight: 'bold' },
});
