import { ScrollView, StyleSheet, View } from 'react-native';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import type { ScreenProps } from '@/foundation/routes';
import { colors } from '@/ui/mobile-ui/colors';
import { locale } from '@/ui/mobile-ui/da';
import { MobileUiButton } from '@/ui/mobile-ui/mobile-ui-button/mobile-ui-button';
import { MobileUiIcon } from '@/ui/mobile-ui/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '@/ui/mobile-ui/mobile-ui-text/mobile-ui-text';
import { fontSizes, iconSizes, spacings } from '@/ui/mobile-ui/sizes';
import type { IconName } from '@/ui-assets/icon/icon';

const FEATURES = [
  { icon: 'marker_outline', text: locale.welcome.find },
  { icon: 'heart', text: locale.welcome.heart },
  { icon: 'search', text: locale.welcome.search },
] satisfies { icon: IconName; text: string }[];

export function Welcome({ navigation }: ScreenProps<'welcome'>) {
  const { isTablet } = useDeviceInfo();
  return (
    <View style={[styles.screen, isTablet && styles.wideMargins]}>
      <MobileUiText bold type="massive">
        {`${locale.welcome.welcome} `}
        <MobileUiText bold type="massive" color={colors.red}>
          {locale.welcome.kalvora}
        </MobileUiText>
      </MobileUiText>
      <MobileUiText type="big">{locale.welcome.here}</MobileUiText>
      <ScrollView contentContainerStyle={styles.features}>
        {FEATURES.map(({ icon, text }) => (
          <View key={icon} style={styles.feature}>
            <MobileUiIcon name={icon} style={styles.icon} />
            <MobileUiText type="large" textStyle={styles.text}>
              {text}
            </MobileUiText>
          </View>
        ))}
      </ScrollView>
      <MobileUiButton
        title={locale.welcome.login}
        style={styles.button}
        onPress={() => navigation.navigate('tabs', { screen: 'More' })}
      />
      <MobileUiText
        bold
        color={colors.red}
        size={fontSizes.large}
        textStyle={styles.start}
        onPress={() => navigation.navigate('tabs')}
      >
        {locale.welcome.start}
      </MobileUiText>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    gap: spacings.small,
    paddingHorizontal: spacings.Small,
    paddingTop: spacings.large,
    paddingBottom: spacings.medium,
    backgroundColor: colors.white,
  },
  wideMargins: { paddingHorizontal: spacings.large },
  features: { gap: spacings.medium, paddingVertical: spacings.medium },
  feature: { flexDirection: 'row', alignItems: 'center', gap: spacings.small },
  icon: { width: iconSizes.large, height: iconSizes.large, color: colors.red },
  text: { flex: 1 },
  button: { alignSelf: 'stretch' },
  start: { textAlign: 'center', padding: spacings.small },
});
