import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/foundation/mobile-utils/platform-flags';
import { alert } from '@/platform/alert/alert';
import { links } from '@/platform/links/links';
import { settings } from '@/settings';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { Button } from '@/ui/ui-atoms/button/button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { useLargerOnTablets } from '@/ui/ui-atoms/text/use-larger-on-tablets';
import { TextLink } from '@/ui/ui-atoms/text-link/text-link';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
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
  const sized = useLargerOnTablets();
  const title = `Opdater din app${suggestedUpdate ? ' for at bruge denne funktionalitet' : ''}`;
  const store = isIOS ? 'App Store' : 'Play Store';
  const goBack = () => {
    if (!navigation || !toggleSuggestedUpdate) return;
    toggleSuggestedUpdate(false);
    navigation.goBack();
  };
  return (
    <Dialog isVisible={requiresUpdate || suggestedUpdate} label={title} style={styles.content}>
      <Icon name="kalvora_logo" size="custom" style={styles.logo} />
      <Heading level={2} style={[styles.title, sized(16)]}>
        {title}
      </Heading>
      <Text style={[styles.text, sized(14)]}>
        {`Du skal hente den seneste version af appen i ${store} for at kunne bruge ${
          suggestedUpdate ? 'denne funtionalitet' : 'Kalvoras app.'
        }`}
      </Text>
      <Text style={[styles.text, sized(14)]}>Vi beklager ulejligheden.</Text>
      <View style={styles.button}>
        <Button variant="secondary" fullWidth onPress={openStore}>
          Opdater
        </Button>
      </View>
      {suggestedUpdate && <TextLink onPress={goBack}>Tag mig tilbage</TextLink>}
    </Dialog>
  );
}

async function openStore() {
  const [url, store] = isIOS ? [settings.appStoreUrl, 'appstore'] : [settings.playStoreUrl, 'play store'];
  try {
    await links.openURL(url);
  } catch (error) {
    console.error(`*** Error trying to open ${store}`, error);
    alert('Vi har ikke tilladelse til at opdatere for dig - opdater venligst appen manuelt');
  }
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.md, paddingVertical: SPACING.xl },
  logo: { width: 64, height: 64, color: COLORS.red.primary },
  title: { fontWeight: 'bold', textAlign: 'center', color: COLORS.content.primary },
  text: { textAlign: 'center', color: COLORS.content.greys3 },
  button: { width: 250, maxWidth: '100%', marginTop: SPACING.xs },
});
