import { StyleSheet, View } from 'react-native';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import { Button } from '@/ui/ui-atoms/button/button';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export type CookieInformationModalProps = {
  isVisible: boolean;
  onAccept: () => void;
  onOpenCookieConsent: () => void;
};

/** Asks for an answer: only "Ok" leads out. */
export function CookieInformationModal({
  isVisible,
  onAccept,
  onOpenCookieConsent,
}: CookieInformationModalProps) {
  return (
    <Sheet
      isVisible={isVisible}
      title="Cookies"
      actions={
        <Button variant="secondary" fullWidth onPress={onAccept}>
          Ok
        </Button>
      }
    >
      <View style={styles.body}>
        <Text style={styles.question}>Vil du give samtykke til brug af cookies?</Text>
        <Text style={styles.text}>
          Kalvora bruger cookies for at kunne huske dine indstillinger, analysere trafik på app'en og målrette
          annoncer. Ved at klikke <Text style={styles.bold}>OK</Text> giver du samtykke til Kalvoras
          anvendelse af cookies.
        </Text>
        <PressArea role="link" style={styles.link} onPress={onOpenCookieConsent}>
          <Text style={styles.linkText}>Gå til Kalvoras persondata- og cookiepolitik</Text>
        </PressArea>
      </View>
    </Sheet>
  );
}

export default CookieInformationModal;

const styles = StyleSheet.create({
  body: { gap: SPACING.xs, paddingTop: SPACING.lg, paddingBottom: SPACING.md },
  question: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  text: { ...TYPE.body, color: COLORS.content.secondary },
  bold: { fontWeight: 'bold' },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: TOUCH_TARGET },
  linkText: {
    ...TYPE.small,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
    color: COLORS.content.primary,
  },
});
