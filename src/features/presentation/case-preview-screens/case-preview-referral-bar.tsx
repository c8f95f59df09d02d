import type { CasePreview } from '@/api-client/records/case-preview';
import { mobileCasePreviewService } from '@/services/case-preview/mobile-case-preview-service';
import { hasBranch, RealtorBar } from '../home-page/realtor-bar';

/** Nothing when its realtor is not known. */
export function casePreviewReferralBar({ realtor }: Pick<CasePreview, 'realtor'>) {
  if (!hasBranch(realtor)) return undefined;
  return (
    <RealtorBar
      realtor={realtor}
      label="Kontakt mægler"
      onSeeAtRealtor={() => mobileCasePreviewService.openRealtorURL()}
    />
  );
}
