import { StyleSheet, View } from 'react-native';
import { alert } from '@/platform/alert/alert';
import { device } from '@/platform/device/device';
import { links } from '@/platform/links/links';
import { settings } from '@/settings';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { colors } from '@/ui/mobile-ui/colors';
import { MobileUiIcon } from '@/ui/mobile-ui/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '@/ui/mobile-ui/mobile-ui-text/mobile-ui-text';
import { Pressable } from '@/ui/mobile-ui/pressable/pressable';
import { Button } from '@/ui/ui-atoms/button/button';
import { SPACING } from '@/ui-assets/spacing';

export type ForceUpdateModalProps = {
  /** There is no way out but the update. */
  requiresUpdate: boolean;
  suggestedUpdate: boolean;
  toggleSuggestedUpdate?: (isSuggested: boolean) => void;
  navigation?: { goBack: () => void };
};

export function ForceUpdateModal({
  requiresUpdate,
  suggestedUpdate,
  toggleSuggestedUpdate,
  navigation,
}: ForceUpdateModalProps) {
  const title = `Opdater din app${suggestedUpdate ? ' for at bruge denne funktionalitet' : ''}`;
  const store = device.os === 'ios' ? 'App Store' : 'Play Store';
  const goBack = () => {
    if (!navigation || !toggleSuggestedUpdate) return;
    toggleSuggestedUpdate(false);
    navigation.goBack();
  };
  return (
    <Dialog isVisible={requiresUpdate || suggestedUpdate} label={title} style={styles.content}>
      <MobileUiIcon name="kalvora_logo" style={styles.logo} />
      <MobileUiText type="large" bold textStyle={styles.text}>
        {title}
      </MobileUiText>
      <MobileUiText textStyle={styles.text}>
        {`Du skal hente den seneste version af appen i ${store} for at kunne bruge ${
          suggestedUpdate ? 'denne funtionalitet' : 'Kalvoras app.'
        }`}
      </MobileUiText>
      <MobileUiText textStyle={styles.text}>Vi beklager ulejligheden.</MobileUiText>
      <View style={styles.button}>
        <Button variant="secondary" fullWidth onPress={openStore}>
          Opdater
        </Button>
      </View>
      {suggestedUpdate && (
        <Pressable reach={SPACING.sm} onPress={goBack}>
          <MobileUiText color={colors.red}>Tag mig tilbage</MobileUiText>
        </Pressable>
      )}
    </Dialog>
  );
}

async function openStore() {
  const [url, store] =
    device.os === 'ios' ? [settings.appStoreUrl, 'appstore'] : [settings.playStoreUrl, 'play store'];
  try {
    await links.openURL(url);
  } catch (error) {
    console.error(`*** Error trying to open ${store}`, error);
    alert('Vi har ikke tilladelse til at opdatere for dig - opdater venligst appen manuelt');
  }
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.md, paddingVertical: SPACING.xl },
  logo: { width: 64, height: 64, color: colors.red },
  text: { textAlign: 'center' },
  button: { width: 250, maxWidth: '100%', marginTop: SPACING.xs },
});
