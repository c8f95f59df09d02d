import { AddressType } from '@/api-client/enums';
import type { Home } from '../world/world';

/** What a loan costs in a month, as a share of its amount. */
const MORTGAGE_RATE = 0.00545;
const BANK_LOAN_RATE = 0.0078;
/** The part of the interest that comes back as tax. */
const TAX_RELIEF = 0.17;

/** An example with five per cent paid out, a mortgage for four fifths of the price and a bank loan for the rest. */
export function financingOf({ price, monthlyExpense, addressType, status }: Home) {
  if (status === 'toRent')
    return { downPayment: 0, grossMortgage: 0, netMortgage: 0, monthlyCost: monthlyExpense };
  const downPayment = Math.max(25_000, Math.ceil((price * 0.05) / 5000) * 5000);
  const isCooperative = addressType === AddressType.Cooperative;
  const mortgage = isCooperative ? 0 : price * 0.8;
  const bankLoan = Math.max(0, price - downPayment - mortgage);
  const grossMortgage = Math.round(mortgage * MORTGAGE_RATE + bankLoan * BANK_LOAN_RATE);
  return {
    downPayment,
    grossMortgage,
    netMortgage: Math.round(grossMortgage * (1 - TAX_RELIEF)),
    monthlyCost: grossMortgage + monthlyExpense,
  };
}
