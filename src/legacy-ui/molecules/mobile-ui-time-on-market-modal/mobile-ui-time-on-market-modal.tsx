/*
 * Shows a dialog with a row of days for each realtor, a total row beneath them and a note on what
 * the total covers. All figures come from the `total` part of `caseTimeOnMarket`, and `Row` draws
 * both kinds of row. No state is kept here: the owner opens the dialog with `isVisible`, and both
 * the dialog and its cross ask to be closed through the same `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import type { TimeOnMarket } from '@/api-client/records/case';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { colors } from '../../tokens/colors';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';

export type MobileUiTimeOnMarketModalProps = {
  caseTimeOnMarket?: TimeOnMarket;
  isVisible: boolean;
  onClose: () => void;
};

/**
 * Serves as dialog label, heading and name of the total row. The footnote spells the words out
 * itself, so it has to be changed along with this.
 */
const TITLE = 'Til salg i alt';

/** For how long each realtor has had the home. */
export function MobileUiTimeOnMarketModal({
  caseTimeOnMarket,
  isVisible,
  onClose,
}: MobileUiTimeOnMarketModalProps) {
  // Without data the `{}` keeps the destructuring from throwing: `realtors` becomes empty and
  // `days` undefined, so the total row stands alone without a number. The total is shown as given,
  // not summed from the rows.
  const { days, realtors = [] } = caseTimeOnMarket?.total ?? {};
  return (
    <Dialog
      isVisible={isVisible}
      label={TITLE}
      cornerRadius={rounded.base}
      style={styles.content}
      onClose={onClose}
    >
      <IconButton aria-label="Luk" style={styles.close} onPress={onClose}>
        <MobileUiIcon name="close" style={styles.cross} />
      </IconButton>
      <Heading size={14}>{TITLE}</Heading>
      <View>
        {realtors.map(({ realtorName, days: realtorDays }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a realtor may have had the home twice
          <Row key={place} name={realtorName} days={realtorDays} />
        ))}
        <Row name={TITLE} days={days} isTotal />
      </View>
      <MobileUiText size={12} color={colors.grays[400]}>
        Tidsangivelsen "Til salg i alt" viser den periode, hvor boligen har været til salg hos den nuværende
        ejendomsmægler samt den periode, hvor boligen har været til salg hos en eller flere ejendomsmæglere
        inden for de seneste tre år.
      </MobileUiText>
    </Dialog>
  );
}

/**
 * An undefined `days` leaves the right side empty, while 0 is drawn as 0.
 */
function Row({ name, days, isTotal }: { name?: string; days?: number; isTotal?: boolean }) {
  return (
    <View style={styles.row}>
      <MobileUiText size={12} textStyle={styles.name}>
        {name}
      </MobileUiText>
      <MobileUiText size={12} bold={isTotal}>
        {days}
      </MobileUiText>
    </View>
  );
}

/**
 * `name` may shrink, so that a long realtor name wraps instead of pushing the days out of the row.
 */
const styles = StyleSheet.create({
  content: { gap: spacings.small },
  close: { position: 'absolute', top: spacings.mini, right: spacings.mini },
  cross: { width: iconSizes.small, height: iconSizes.small, color: colors.red },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacings.small,
    paddingVertical: spacings.mini,
    borderTopWidth: 1,
    borderColor: '#DDDDDD',
  },
  name: { flexShrink: 1 },
});
