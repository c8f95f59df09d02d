import { useEffect } from 'react';
import type { Bank } from '@/api-client/records/bank';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { logEvent } from './analytics-events';
import { describeListing, describeSoldHome } from './detail-view-event';

type Market = 'for_sale' | 'not_for_sale';
type BankTarget = 'common' | 'counselling' | 'advisor';

type ShownHome = {
  /** A home for sale or to let. Wins over the address. */
  caseInstance?: CaseModel;
  /** A sold home. */
  address?: AddressModel;
};

/** Tells of the shown home, if one is given, and of what people do on its page. */
export function useViewDetailAnalytics({ caseInstance, address }: ShownHome = {}) {
  useEffect(() => {
    try {
      if (caseInstance) logEvent('view_detail_screen', describeListing(caseInstance));
      else if (address) logEvent('view_detail_screen', describeSoldHome(address));
    } catch (error) {
      // Some homes lack what is told of them here. Their pages are no worse for it.
      console.error('Failed to tell of the shown home due to:', error);
    }
  }, [caseInstance, address]);

  return operations;
}

const operations = {
  trackSiteExit(type: string) {
    logEvent('exit', { type, variation: 'se hos mægler', position: 'cta' });
  },
  trackFavorite(variation: string, market: Market = 'for_sale') {
    logEvent('search_tool', { type: `save item${MARKET_SUFFIX[market]}`, variation });
  },
  trackShare(market: Market = 'for_sale') {
    logEvent('search_tool', { type: `share item${MARKET_SUFFIX[market]}` });
  },
  trackOpenCalculateMorgage(isOpen = true) {
    logEvent('calculator', { type: isOpen ? 'open' : 'close', variation: 'detail view' });
  },
  /** The position counts from 1. */
  trackMorgageAction(bank: Bank, target: BankTarget, position: number) {
    const [label] = linkLabelOf(bank, target).split(',');
    logEvent('exit', {
      type: `${bank.name} - ${label}`,
      position: position === 1 ? 'first position' : 'second position',
      variation: 'detail view',
    });
  },
  trackSectionAppearance(type: string) {
    logEvent('in_view', { type });
  },
};

const MARKET_SUFFIX: Record<Market, string> = { for_sale: '', not_for_sale: ' - not for sale' };

function linkLabelOf(bank: Bank, target: BankTarget) {
  if (target === 'counselling') return bank.counsellingLinkLabel;
  return (target === 'advisor' && bank.advisorLinkLabel) || bank.redirectLinkLabel;
}
