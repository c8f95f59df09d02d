import { StyleSheet } from 'react-native';
import { links } from '@/platform/links/links';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';

type OpenHouseLabelProps = { signupRequired: boolean; signupUrl?: string };

export function OpenHouseLabel({ signupRequired, signupUrl }: OpenHouseLabelProps) {
  return (
    // Also without a link it keeps its presses, which would otherwise open the card around it.
    <PressArea
      role={signupUrl ? 'button' : 'none'}
      tabIndex={signupUrl ? 0 : -1}
      reach={6}
      style={styles.chip}
      onPress={() => signupUrl && openSignUp(signupUrl)}
    >
      <Text numberOfLines={1} maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.label}>
        {openHouseText(signupRequired)}
      </Text>
    </PressArea>
  );
}

export default OpenHouseLabel;

export function openHouseText(signupRequired: boolean): string {
  return signupRequired ? 'Åbent hus m. tilmelding' : 'Åbent hus';
}

function openSignUp(url: string) {
  links.openURL(url).catch((error) => console.error('Failed to open the sign-up due to:', error));
}

const styles = StyleSheet.create({
  chip: {
    flexShrink: 1,
    justifyContent: 'center',
    height: 32,
    paddingHorizontal: SPACING.sm,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  label: { ...TYPE.small, fontWeight: '600', color: COLORS.content.primary },
});
