/*
 * Turns facts into rows, with the title on the left and the bold value and its unit on the right.
 * `numberFact` turns a missing number into an undefined value, and `FactRows` drops the row on
 * that.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { spacings } from '../../tokens/sizes';

type Fact = { title: string; value?: string; unit?: string };

/** Leaves out what is not known. */
export function FactRows({ facts }: { facts: readonly Fact[] }) {
  // The title is the key of its row, so titles must differ within one list.
  return facts.map(
    ({ title, value, unit }) =>
      value && (
        <View key={title} style={styles.row}>
          <MobileUiText type="large">{title}</MobileUiText>
          <MobileUiText type="large">
            <MobileUiText type="large" bold>
              {value}
            </MobileUiText>
            {unit && ` ${unit}`}
          </MobileUiText>
        </View>
      ),
  );
}

/** A number of 0 is none. */
export function numberFact(title: string, value?: number, unit?: string): Fact {
  // 1250 with the unit "m²" becomes "1.250" here and "1.250 m²" in the row.
  return { title, value: value ? formatNumber(value) : undefined, unit };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacings.mini },
});
