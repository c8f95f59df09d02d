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
  return (
    <View>
      <Heading type="large">Økonomi</Heading>
      <FactRows
        facts={[
          numberFact('Kontantpris', priceCash, 'kr.'),
          numberFact('Udbetaling', realEstate?.downPayment, 'kr.'),
          numberFact('m² pris', perAreaPrice, 'kr./m²'),
          numberFact('Ejerudgift', monthlyExpense, 'kr./md.'),
          numberFact('Brutto', realEstate?.grossMortgage, 'kr./md.'),
          numberFact('Netto', realEstate?.netMortgage, 'kr./md.'),
        ]}
      />
      <MobileUiText type="large" color={colors.red} onPress={onCalculateMorgage}>
        Beregn lån
      </MobileUiText>
    </View>
  );
}
