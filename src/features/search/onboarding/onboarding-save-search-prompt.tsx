import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { UserStatus } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import type { ScreenProps } from '@/foundation/routes';
import { handleSaveSearch } from '@/services/save-search/handle-save-search';
import { isPresentSearchSaved$ } from '@/services/user-searches/present-search';
import { useStored } from '@/state/use-stored';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export function OnboardingSaveSearchPrompt() {
  const navigation = useNavigation<ScreenProps<'OnboardingSaveSearch'>['navigation']>();
  const isSaved = useStored(isPresentSearchSaved$);
  const save = () => {
    // The welcome page may still lie below the introduction. Going back to it would close this page.
    if (userStore.value.status !== UserStatus.LoggedIn) navigation.push('Login');
    else handleSaveSearch();
  };
  return (
    <View style={styles.card}>
      <Text style={styles.text}>
        Gem søgning og få besked via mail og push, når nye boliger matcher med din søgning.
      </Text>
      <PressArea disabled={isSaved} style={[styles.button, isSaved && styles.saved]} onPress={save}>
        <Icon name="SearchNotification" style={isSaved ? styles.savedText : styles.icon} />
        <Text style={[styles.label, isSaved && styles.savedText]}>
          {isSaved ? 'Søgning gemt' : 'Gem søgningen'}
        </Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.md,
    alignSelf: 'stretch',
    padding: SPACING.lg,
    borderRadius: CORNERS.large,
    backgroundColor: COLORS.white,
    ...SHADOWS.card,
  },
  text: { ...TYPE.body, textAlign: 'center', color: COLORS.content.primary },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    minHeight: 48,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.content.action,
  },
  saved: { backgroundColor: COLORS.bg.disabled },
  icon: { color: COLORS.white },
  label: { ...TYPE.body, fontWeight: 'bold', color: COLORS.white },
  savedText: { color: COLORS.content.primary },
});
