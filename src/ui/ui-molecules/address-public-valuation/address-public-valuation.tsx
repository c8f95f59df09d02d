import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';
import { Popover } from '../popover/popover';
import { PublicValuationPopoverContent } from './public-valuation-popover-content';

type AddressPublicValuationProps = { valuation?: number; variant?: 'one-line' | 'hero' };

const YEAR = 2022;
const EXPLANATION = `Foreløbig vurdering ${YEAR}`;
const ENTERS_AFTER_MS = 300;

export function AddressPublicValuation({ valuation, variant = 'one-line' }: AddressPublicValuationProps) {
  const amount = formatKroner(valuation || undefined);
  if (variant === 'hero') {
    return (
      <View>
        <Popover
          label={EXPLANATION}
          side="below"
          reach={12}
          style={styles.start}
          content={<PublicValuationPopoverContent />}
        >
          <Text style={styles.heroLabel}>Off. vurdering {YEAR}</Text>
        </Popover>
        <Text style={styles.heroAmount}>{amount}</Text>
      </View>
    );
  }
  return (
    <Animated.View entering={FadeInDown.delay(ENTERS_AFTER_MS)} style={styles.line}>
      <Text style={styles.label}>Offentlig vurdering {YEAR} </Text>
      <Popover label={EXPLANATION} reach={11} content={<PublicValuationPopoverContent />}>
        <Text style={styles.amount}>{amount}</Text>
      </Popover>
    </Animated.View>
  );
}

export default AddressPublicValuation;

const styles = StyleSheet.create({
  start: { alignSelf: 'flex-start' },
  heroLabel: { ...TYPE.small, textDecorationLine: 'underline', color: COLORS.content.tertiary },
  heroAmount: { ...TYPE.headline, fontWeight: 'bold', color: COLORS.content.primary },
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  label: { ...TYPE.body, color: COLORS.content.primary },
  amount: {
    ...TYPE.body,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
    color: COLORS.content.primary,
  },
});
