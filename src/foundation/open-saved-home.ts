import type { Case } from '@/api-client/records/case';
import { isForRent } from '@/domain/domain-cases/is-for-rent';
import { navigate } from '@/foundation/mobile-app-state/navigation-ref';

/** Homes for rent have a page of their own. */
export function openSavedCase(home: Pick<Case, 'caseID' | 'distinction'>) {
  const { caseID } = home;
  if (isForRent(home)) navigate('PresentationRentalAddress', { caseID });
  else navigate('PresentationOnMarketAddress', { caseID });
}

export function openSavedAddress({ addressID }: { addressID: string }) {
  navigate('PresentationSoldAddress', { addressID });
}

export function openSavedPreview({ previewID }: { previewID: string }) {
  navigate('PresentationPreviewAddress', { previewID });
}
