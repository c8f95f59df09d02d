import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Bank } from '@/api-client/records/bank';
import { createCase } from '@/domain/domain-cases/create-case';
import { sampleCase } from '@/domain/samples/sample-case';
import { BankOfferBox, type BankOfferBoxProps } from './bank-offer-box';

const bank: Bank = {
  name: 'Havnebanken',
  logo: 'havnebanken.png',
  description: 'Lån til hele familien',
  secondaryDescription: '',
  downPaymentRate: 0.05,
  redirectLinkLabel: 'Beregn lån',
  counsellingLinkLabel: 'Book møde',
};

function showOffer(props: Pick<BankOfferBoxProps, 'mode' | 'bank'>) {
  const onCalculateMortgage = jest.fn();
  render(
    <BankOfferBox
      caseEntity={createCase(sampleCase)}
      price={999_996}
      position={0}
      showDownPayment
      onCalculateMortgage={onCalculateMortgage}
      {...props}
    />,
  );
  return onCalculateMortgage;
}

it('tells the bank what is wanted, and the buyer what it takes', () => {
  const onCalculateMortgage = showOffer({ mode: 'loan', bank });
  expect(screen.getByText('Egenbetaling (5%):')).toBeOnTheScreen();
  expect(screen.getByText('50.000 kr.')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Beregn lån'));
  expect(onCalculateMortgage).toHaveBeenCalledWith(
    expect.objectContaining({
      payout: 50_000,
      target: 'redirect',
      trackingParams: { bankPosition: 'position1', actionId: 'CTA1', actionLabel: 'Beregn lån' },
    }),
    'common',
    bank,
  );
});

it('offers an advisor only where the bank has one', () => {
  showOffer({ mode: 'buyPower', bank: { ...bank, advisorLinkUrl: 'https://bank.example' } });
  expect(screen.getAllByRole('button')).toHaveLength(1);
  const onCalculateMortgage = showOffer({
    mode: 'buyPower',
    bank: { ...bank, advisorLinkUrl: 'https://bank.example', advisorLinkLabel: 'Find rådgiver' },
  });
  fireEvent.press(screen.getByText('Find rådgiver'));
  expect(onCalculateMortgage.mock.calls[0]).toMatchObject([
    { target: 'advisor' },
    'advisor',
    { name: bank.name },
  ]);
});
