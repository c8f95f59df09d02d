/*
 * Lists the price and running costs of a home as rows of facts, followed by a text that opens the
 * way to a loan calculation through the caller's callback. The amounts pass through one table, so
 * they are all rounded and formatted alike.
 */
import { View } from 'react-native';
import type { Case } from '@/api-client/records/case';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { colors } from '../../tokens/colors';
import { FactRows, numberFact } from './fact-rows';

export type EconomyInfoProps = {
  caseInstance: Pick<Case, 'priceCash' | 'perAreaPrice' | 'monthlyExpense' | 'realEstate'>;
  onCalculateMorgage: () => void;
};

export function EconomyInfo({ caseInstance, onCalculateMorgage }: EconomyInfoProps) {
  const { priceCash, perAreaPrice, monthlyExpense, realEstate } = caseInstance;
  // The rows appear in this order. An undefined amount counts as 0, and fractions are rounded, so
  // 2495.5 becomes 2496. `as const` keeps each row a tuple, so that title, amount and unit have
  // their own types when taken apart.
  const amounts = [
    ['Kontantpris', priceCash, 'kr.'],
    ['Udbetaling', realEstate?.downPayment, 'kr.'],
    ['m² pris', perAreaPrice, 'kr./m²'],
    ['Ejerudgift', monthlyExpense, 'kr./md.'],
    ['Brutto', realEstate?.grossMortgage, 'kr./md.'],
    ['Netto', realEstate?.netMortgage, 'kr./md.'],
  ] as const;
  return (
    <View>
      <Heading type="large">Økonomi</Heading>
      <FactRows
        facts={amounts.map(([title, amount = 0, unit]) => numberFact(title, Math.round(amount), unit))}
      />
      <MobileUiText type="large" color={colors.red} onPress={onCalculateMorgage}>
        Beregn lån
      </MobileUiText>
    </View>
  );
}
