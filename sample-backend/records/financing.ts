import { AddressType } from '@/api-client/enums';
import type { Home } from '../world/world';
import { banksFor } from './banks';

/** What a loan costs in a month, as a share of its amount. */
const MORTGAGE_RATE = 0.00545;
const BANK_LOAN_RATE = 0.0078;
/** The part of the interest that comes back as tax. */
const TAX_RELIEF = 0.17;

/** An example with what the banks ask for paid out, a mortgage for up to four fifths of the price and a bank loan. */
export function financingOf({ price, monthlyExpense, addressType, status }: Home) {
  if (status === 'toRent')
    return { downPayment: 0, grossMortgage: 0, netMortgage: 0, monthlyCost: monthlyExpense };
  const downPayment = Math.round(
    price * Math.min(...banksFor(addressType).map(({ downPaymentRate }) => downPaymentRate)),
  );
  const isCooperative = addressType === AddressType.Cooperative;
  const mortgage = isCooperative ? 0 : Math.min(price * 0.8, price - downPayment);
  const bankLoan = price - downPayment - mortgage;
  const grossMortgage = Math.round(mortgage * MORTGAGE_RATE + bankLoan * BANK_LOAN_RATE);
  return {
    downPayment,
    grossMortgage,
    netMortgage: Math.round(grossMortgage * (1 - TAX_RELIEF)),
    monthlyCost: grossMortgage + monthlyExpense,
  };
}
