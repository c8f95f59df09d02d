import { StyleSheet, View } from 'react-native';
import type { Bank } from '@/api-client/records/bank';
import type { MortgageRedirectParams } from '@/domain/shared-constants/redirect-links';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { BankLogo } from '@/ui/ui-atoms/bank-logo/bank-logo';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';
import { type BankAction, type BankOffer, bankActionLabel, bankOfferParams } from './bank-offer-params';

export type BankOfferBoxProps = BankOffer & {
  mode: keyof typeof MAIN_ACTION;
  showDownPayment?: boolean;
  onCalculateMortgage: (params: MortgageRedirectParams, action: BankAction, bank: Bank) => void;
};

const MAIN_ACTION = { loan: 'common', buyPower: 'advisor' } as const;

/** What one bank offers for a home. */
export function BankOfferBox({
  mode,
  showDownPayment = false,
  onCalculateMortgage,
  ...offer
}: BankOfferBoxProps) {
  const { bank, price } = offer;
  const mainAction = MAIN_ACTION[mode];
  const mainLabel = bankActionLabel(bank, mainAction);
  const open = (action: BankAction) => onCalculateMortgage(bankOfferParams(offer, action), action, bank);
  return (
    <View style={styles.card}>
      <BankLogo bank={bank} />
      <MobileUiText size={14}>{bank.description}</MobileUiText>
      <MobileUiButton
        title={bank.counsellingLinkLabel}
        bold={false}
        color={colors.white}
        fontColor={colors.grays[900]}
        fontSize={14}
        iconRight="arrow_right"
        iconSize={iconSizes.mini}
        iconStyle={styles.arrow}
        shadow={false}
        style={[styles.button, styles.outlined]}
        onPress={() => open('counselling')}
      />
      {mainLabel && (
        <MobileUiButton title={mainLabel} style={styles.button} onPress={() => open(mainAction)} />
      )}
      {showDownPayment && (
        <View style={styles.payment}>
          <MobileUiText
            size={12}
          >{`Egenbetaling (${formatNumber(bank.downPaymentRate * 100)}%):`}</MobileUiText>
          <MobileUiText bold>{formatKroner(bank.downPaymentRate * price)}</MobileUiText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spacings.mini,
    padding: spacings.small,
    borderRadius: rounded.base,
    backgroundColor: colors.white,
    ...shadows.base,
  },
  button: { width: '100%' },
  outlined: { borderWidth: 1, borderColor: colors.grays[200] },
  arrow: { marginLeft: spacings.macro, color: colors.red },
  payment: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
