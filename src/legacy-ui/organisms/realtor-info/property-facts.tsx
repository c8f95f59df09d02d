/*
 * Lists the size and age of a home under a heading. The room count and the areas pass through
 * `numberFact`, and `FactRows` then leaves out those that are missing or 0.
 */
import { View } from 'react-native';
import type { Case } from '@/api-client/records/case';
import { Heading } from '../../atoms/heading/heading';
import { FactRows, numberFact } from './fact-rows';

type PropertyFactsProps = {
  caseInstance: Pick<
    Case,
    'numberOfRooms' | 'housingArea' | 'weightedArea' | 'lotArea' | 'basementArea' | 'yearBuilt'
  >;
};

export function PropertyFacts({ caseInstance }: PropertyFactsProps) {
  const { numberOfRooms, housingArea, weightedArea, lotArea, basementArea, yearBuilt } = caseInstance;
  // The year goes around `numberFact`, because `formatNumber` would write 1962 as "1.962". The
  // check for 0 is therefore repeated here.
  return (
    <View>
      <Heading type="large">Fakta om boligen</Heading>
      <FactRows
        facts={[
          numberFact('Antal værelser', numberOfRooms, 'vær.'),
          numberFact('Boligareal', housingArea, 'm²'),
          numberFact('Vægtet areal', weightedArea, 'm²'),
          numberFact('Grundareal', lotArea, 'm²'),
          numberFact('Kælderplan', basementArea, 'm²'),
          { title: 'Byggeår', value: yearBuilt ? String(yearBuilt) : undefined },
        ]}
      />
    </View>
  );
}
