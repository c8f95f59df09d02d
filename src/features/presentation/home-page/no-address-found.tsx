import { StyleSheet, View } from 'react-native';
import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';
import { colors } from '@/ui/mobile-ui/colors';
import { MobileUiIcon } from '@/ui/mobile-ui/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '@/ui/mobile-ui/mobile-ui-text/mobile-ui-text';
import { RoundedIconButton } from '@/ui/mobile-ui/rounded-icon-button/rounded-icon-button';
import { iconSizes } from '@/ui/mobile-ui/sizes';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

/** Stands in for the page of a home that can't be had. */
export function NoAddressFound({ navigation }: { navigation: { goBack: () => void } }) {
  const statusBarHeight = useStatusBarHeight();
  return (
    <View style={styles.page}>
      <MobileUiIcon name="globe" style={styles.globe} />
      <View accessible role="heading">
        <MobileUiText bold type="large" textStyle={styles.text}>
          Hov, du kom for sent.
        </MobileUiText>
      </View>
      <View>
        <MobileUiText textStyle={styles.text}>Boligen du søger er ikke længere på markedet.</MobileUiText>
        <MobileUiText textStyle={styles.text}>Prøv lykken med en ny søgning.</MobileUiText>
      </View>
      <RoundedIconButton
        aria-label="Luk"
        icon="close"
        size={iconSizes.big}
        shadow
        style={[styles.close, { top: statusBarHeight + SPACING.xs }]}
        onPress={navigation.goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.md,
    paddingHorizontal: SPACING.xl,
    backgroundColor: COLORS.bg.page,
  },
  globe: { width: 80, height: 80, color: colors.red },
  text: { textAlign: 'center' },
  close: { position: 'absolute', left: SPACING.xs },
});
