import { StyleSheet, View } from 'react-native';
import { keyPresses } from '@/ui/ui-atoms/press-area/key-presses';
import { Spinner } from '@/ui/ui-atoms/spinner/spinner';
import { Switch } from '@/ui/ui-atoms/switch/switch';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type ConsentBoxProps = {
  consented?: boolean;
  /** The switch was moved, and follows as soon as that counts. */
  isUnderWay?: boolean;
  onConsentChange?: (isGiven: boolean) => void;
  onGoToSearches?: () => void;
};

/** No news without consent: asks for it, or tells where everything can be changed later. */
export function ConsentBox({
  consented = false,
  isUnderWay = false,
  onConsentChange,
  onGoToSearches,
}: ConsentBoxProps) {
  if (consented) {
    return (
      <View style={[styles.box, styles.given]}>
        <Text style={styles.text}>
          Du kan altid foretage ændringer under{' '}
          <Text
            role="link"
            style={styles.bold}
            onPress={onGoToSearches}
            {...(onGoToSearches && keyPresses('link', onGoToSearches))}
          >
            Gemte
          </Text>
        </Text>
      </View>
    );
  }
  return (
    <View style={[styles.box, styles.missing]}>
      <View style={styles.texts}>
        <Text style={[styles.text, styles.bold]}>
          Du skal først give os samtykke, før vi må sende beskeder til dig
        </Text>
        <Text style={styles.small}>
          Du accepterer ved at aktivere knappen. Hernæst skal du aktivere email eller push nedenunder.
        </Text>
      </View>
      <View aria-live="polite">
        {isUnderWay && <Spinner aria-label="Opdaterer samtykke" color={COLORS.content.secondary} />}
      </View>
      <Switch aria-label="Samtykke til beskeder" value={consented} onValueChange={onConsentChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.md,
    marginBottom: SPACING.lg,
    padding: SPACING.md,
    borderRadius: CORNERS.medium,
  },
  given: { marginTop: SPACING.xs, backgroundColor: COLORS.bg.historyOnMarket },
  missing: { marginTop: SPACING.md, backgroundColor: COLORS.bg.historyPriceReduction },
  texts: { flex: 1, gap: SPACING.xxs },
  text: { ...TYPE.body, flexShrink: 1, color: COLORS.content.primary },
  small: { ...TYPE.small, color: COLORS.content.primary },
  bold: { fontWeight: 'bold' },
});
