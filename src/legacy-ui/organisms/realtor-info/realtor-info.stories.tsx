/*
 * Shows the parts of the realtor information together in the catalogue. One story stacks
 * `EconomyInfo`, `PropertyFacts` and `SaleHistory`, the first two fed by the same sample case.
 */
import { View } from 'react-native';
import { RegistrationType } from '@/api-client/enums';
import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { sampleCase } from '@/domain/samples/sample-case';
import { EconomyInfo, type EconomyInfoProps } from './economy-info';
import { PropertyFacts } from './property-facts';
import { SaleHistory } from './sale-history';

export default {
  title: 'Older/EconomyInfo',
  component: EconomyInfo,
  decorators: [paddedFrame(16)],
} satisfies StoryMeta<EconomyInfoProps>;

/**
 * The sale is written out here, because `SaleHistory` takes a list of events and not a case. It
 * reads "12-05-2014 - Fri handel" and "2.150.000 kr.".
 */
export const WithFactsAndSales: StoryVariant = {
  render: () => (
    <View style={{ gap: 24 }}>
      <EconomyInfo caseInstance={sampleCase} onCalculateMorgage={() => console.log('onCalculateMorgage')} />
      <PropertyFacts caseInstance={sampleCase} />
      <SaleHistory events={[{ date: '12-05-2014', type: RegistrationType.Normal, amount: 2_150_000 }]} />
    </View>
  ),
};
