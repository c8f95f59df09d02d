import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { SavedAddress } from '@/data-access/user/favorite';
import { isForRent } from '@/domain/domain-cases/is-for-rent';
import { navigate } from '@/foundation/mobile-app-state/navigation-ref';

/** On the market, not on the market, or about to come there. */
export type Home = Case | SavedAddress | CasePreview;

/** Each kind of home has a page of its own. */
export function openHome(home: Home) {
  if ('previewID' in home) navigate('PresentationPreviewAddress', { previewID: home.previewID });
  else if (!('caseID' in home)) navigate('PresentationSoldAddress', { addressID: home.addressID });
  else if (isForRent(home)) navigate('PresentationRentalAddress', { caseID: home.caseID });
  else navigate('PresentationOnMarketAddress', { caseID: home.caseID });
}
