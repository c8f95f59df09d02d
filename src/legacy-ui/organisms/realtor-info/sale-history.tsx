/*
 * Lists the earlier sales of a home, one row for each event in the order given, with date and kind
 * on the left and the amount on the right. Without `events` a line of text takes the place of the
 * rows.
 */
import { StyleSheet, View } from 'react-native';
import { RegistrationType } from '@/api-client/enums';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { spacings } from '../../tokens/sizes';

type SaleHistoryProps = {
  /**
   * The date is shown as it comes, so it must already be in the form people read.
   */
  events?: readonly { date: string; type: RegistrationType; amount: number }[];
};

/**
 * `satisfies` makes the compiler ask for a label for each `RegistrationType`, so a new member of
 * the enum needs an entry here. A value that is unknown at run time finds no label and leaves
 * "12-05-2014 - " on the left.
 */
const TYPE_LABEL = {
  [RegistrationType.Normal]: 'Fri handel',
  [RegistrationType.Family]: 'Familie handel',
  [RegistrationType.Auction]: 'Tvangsauktion',
  [RegistrationType.Other]: 'Andet',
} satisfies Record<RegistrationType, string>;

/** What a home was sold for before. */
export function SaleHistory({ events }: SaleHistoryProps) {
  return (
    <View>
      <Heading type="large">Tidligere salg</Heading>
      {events ? (
        events.map(({ date, type, amount }) => (
          <View key={`${date} ${type} ${amount}`} style={styles.row}>
            {/* The backend may know other kinds. */}
            <MobileUiText type="large">{`${date} - ${TYPE_LABEL[type] ?? ''}`}</MobileUiText>
            <MobileUiText type="large">
              <MobileUiText type="large" bold>
                {formatNumber(amount)}
              </MobileUiText>
              {' kr.'}
            </MobileUiText>
          </View>
        ))
      ) : (
        <MobileUiText>Ingen salg registreret efter 1992</MobileUiText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacings.mini },
});
