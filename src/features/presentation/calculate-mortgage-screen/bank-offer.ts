import { MortgageSource } from '@/api-client/enums';
import type { Bank } from '@/api-client/records/bank';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { toCaseCardImages } from '@/domain/shared-constants/listing-images';
import type { MortgageRedirectParams } from '@/domain/shared-constants/redirect-links';
import { formatAddressMultiLine } from '@/domain/shared-formatters/format-address';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import type { WindowSize } from '@/platform/device/device';

export type BankTarget = 'redirect' | 'counselling' | 'advisor';

const ACTION_ID: Record<BankTarget, string> = { redirect: 'CTA1', counselling: 'CTA2', advisor: 'CTA3' };

const LABEL: Record<BankTarget, (bank: Bank) => string | undefined> = {
  redirect: (bank) => bank.redirectLinkLabel,
  counselling: (bank) => bank.counsellingLinkLabel,
  advisor: (bank) => (bank.advisorLinkUrl ? bank.advisorLinkLabel : undefined),
};

/** What the button says; nothing where the bank has no such offer. */
export function bankLabel(bank: Bank, target: BankTarget) {
  return LABEL[target](bank);
}

/** What the buyer pays out of their own pocket, in whole kroner. */
export function ownPayment(price: number | undefined, rate: number) {
  return Math.round((price ?? 0) * rate);
}

/** "5%" */
export function formatRate(rate: number) {
  return `${formatNumber(rate * 100)}%`;
}

/** The rate that all banks ask for, if there is one. */
export function hasOneRate(banks: readonly Bank[]) {
  return banks.every(({ downPaymentRate }) => downPaymentRate === banks[0]?.downPaymentRate);
}

/** What a bank is told about the home. The position counts from 1. */
export function bankLinkParams(
  home: CaseModel,
  bank: Bank,
  target: BankTarget,
  position: number,
  window: WindowSize,
): MortgageRedirectParams {
  const { caseID, addressType, priceCash, monthlyExpense, defaultImage, address } = home;
  return {
    bankName: bank.name,
    price: priceCash,
    payout: ownPayment(priceCash, bank.downPaymentRate),
    trackingParams: {
      bankPosition: `position${position}`,
      actionId: ACTION_ID[target],
      actionLabel: bankLabel(bank, target),
    },
    addressType,
    mortgageSource: MortgageSource.AppPresentationPage,
    caseID,
    ownershipCost: monthlyExpense,
    imageUrl: toCaseCardImages([defaultImage])[0]?.imageSources[0]?.url,
    address: formatAddressMultiLine(address)[0],
    cityName: address?.cityName ?? '',
    zipCode: address?.zip?.zipCode,
    dimensions: `${window.width}x${window.height}`,
    target,
  };
}
