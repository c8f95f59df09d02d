import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { createCase } from '@/domain/domain-cases/create-case';
import { sampleCase } from '@/domain/samples/sample-case';
import { BankOfferBox, type BankOfferBoxProps } from './bank-offer-box';

export default {
  title: 'Older/BankOfferBox',
  component: BankOfferBox,
  decorators: [paddedFrame(16)],
  argTypes: { onCalculateMortgage: { action: 'onCalculateMortgage' } },
} satisfies StoryMeta<BankOfferBoxProps>;

const offer = {
  bank: {
    name: 'Birkebanken',
    logo: 'birkebanken.webp',
    description: 'Få svar på, om du kan låne, inden for en time.',
    secondaryDescription: '',
    downPaymentRate: 0.05,
    redirectLinkLabel: 'Beregn dit lån',
    counsellingLinkLabel: 'Book et møde',
    advisorLinkUrl: 'https://bank.example',
    advisorLinkLabel: 'Få et købsbevis',
  },
  caseEntity: createCase(sampleCase),
  price: 2_500_000,
  position: 0,
  showDownPayment: true,
};

export const Loan: StoryVariant<BankOfferBoxProps> = { args: { ...offer, mode: 'loan' } };
export const BuyPower: StoryVariant<BankOfferBoxProps> = { args: { ...offer, mode: 'buyPower' } };
