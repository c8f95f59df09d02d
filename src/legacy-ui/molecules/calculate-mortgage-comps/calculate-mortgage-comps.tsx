import { StyleSheet, View } from 'react-native';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { colors } from '../../tokens/colors';
import { spacings } from '../../tokens/sizes';
import { Address } from './address';
import { Header } from './header';

function ErrorScreen({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.middle}>
      <MobileUiText type="huge" bold color={colors.red}>
        Fejl, prøv igen.
      </MobileUiText>
      <MobileUiButton title="Tilbage" style={styles.back} onPress={onPress} />
    </View>
  );
}

function NoOffersFound() {
  return (
    <MobileUiText bold color={colors.red} textStyle={styles.centered}>
      Ingen lån fundet
    </MobileUiText>
  );
}

const PALE_GRAY = '#DDDDDD';

function PaidContent() {
  return (
    <View style={styles.divider}>
      <View style={styles.line} />
      <MobileUiText size={12} color={PALE_GRAY}>
        Betalt indhold
      </MobileUiText>
      <View style={styles.line} />
    </View>
  );
}

/** The parts of a dialog in which banks offer a loan. */
export const CalculateMortgageComps = { Header, ErrorScreen, NoOffersFound, PaidContent, Address };

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacings.medium },
  back: { width: '80%', maxWidth: 255 },
  centered: { textAlign: 'center' },
  divider: { flexDirection: 'row', alignItems: 'center', gap: spacings.mini },
  line: { flex: 1, height: 1, backgroundColor: PALE_GRAY },
});
