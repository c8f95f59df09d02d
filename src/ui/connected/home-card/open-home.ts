import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { SavedAddress } from '@/data-access/user/favorite';
import { isForRent } from '@/domain/domain-cases/is-for-rent';
import { navigate } from '@/foundation/mobile-app-state/navigation-ref';
import type { NavigateArguments } from '@/foundation/routes';

/** On the market, not on the market, or about to come there. */
export type Home = Case | SavedAddress | CasePreview;

export function openHome(home: Home) {
  navigate(...pageOf(home));
}

/** Each kind of home has a page of its own. */
export function pageOf(home: Home): NavigateArguments {
  if ('previewID' in home) return ['PresentationPreviewAddress', { previewID: home.previewID }];
  if (!('caseID' in home)) return ['PresentationSoldAddress', { addressID: home.addressID }];
  const { caseID } = home;
  return isForRent(home)
    ? ['PresentationRentalAddress', { caseID }]
    : ['PresentationOnMarketAddress', { caseID }];
}
