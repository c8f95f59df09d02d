import type { Bank } from '@/api-client/records/bank';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import type { MortgageRedirectParams } from '@/domain/shared-constants/redirect-links';
import { formatAddressMultiLine } from '@/domain/shared-formatters/format-address';

export type BankOffer = {
  bank: Bank;
  caseEntity: CaseModel;
  price: number;
  ownershipCost?: number;
  imageUrl?: string;
  /** Its place in the list, counted from 0. */
  position: number;
};
export type BankAction = 'common' | 'counselling' | 'advisor';

const ACTIONS = {
  common: { target: 'redirect', actionId: 'CTA1' },
  counselling: { target: 'counselling', actionId: 'CTA2' },
  advisor: { target: 'advisor', actionId: 'CTA3' },
};

/** What the button says; nothing where the bank has no such offer. */
export function bankActionLabel(bank: Bank, action: BankAction): string | undefined {
  if (action === 'common') return bank.redirectLinkLabel;
  if (action === 'counselling') return bank.counsellingLinkLabel;
  return bank.advisorLinkUrl ? bank.advisorLinkLabel : undefined;
}

/** What the bank is told about the home. */
export function bankOfferParams(offer: BankOffer, action: BankAction): MortgageRedirectParams {
  const { bank, caseEntity, price, ownershipCost, imageUrl, position } = offer;
  const { caseID, addressType, address } = caseEntity;
  const { target, actionId } = ACTIONS[action];
  return {
    bankName: bank.name,
    price,
    payout: Math.round(bank.downPaymentRate * price),
    addressType,
    caseID,
    ownershipCost,
    imageUrl,
    address: formatAddressMultiLine(address)[0],
    cityName: address?.cityName ?? '',
    zipCode: address?.zipCode,
    target,
    trackingParams: {
      bankPosition: `position${position + 1}`,
      actionId,
      actionLabel: bankActionLabel(bank, action),
    },
  };
}
