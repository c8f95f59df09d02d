import { useEffect } from 'react';
import type { ScreenProps } from '@/foundation/routes';
import { mobileCasePreviewService } from '@/services/case-preview/mobile-case-preview-service';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useIsSaved } from '@/ui/connected/home-card/use-is-saved';
import { AbsentHome } from '../home-page/absent-home';
import { HomePage } from '../home-page/home-page';
import { PageSections } from '../home-page/page-sections';
import { casePreviewReferralBar } from './case-preview-referral-bar';
import { expectedPrice, PREVIEW_SECTIONS } from './preview-sections';
import { useShownPreview } from './use-shown-preview';

/** What may be told of a home before it is for sale. */
export function CasePreviewScreen({ route, navigation }: ScreenProps<'PresentationPreviewAddress'>) {
  const previewID = route.params?.previewID ?? '';
  // Before the home is asked for: a visit counts whatever comes of it.
  useEffect(() => mobileCasePreviewService.trackPresentationPageView(previewID), [previewID]);
  const { casePreview, isLoading, tryAgain } = useShownPreview(previewID);
  const isSaved = useIsSaved(casePreview);

  if (!casePreview) {
    return <AbsentHome isLoading={isLoading} onTryAgain={tryAgain} onClose={navigation.goBack} />;
  }
  const { zip } = casePreview.address ?? {};
  return (
    <HomePage
      isFavorite={isSaved}
      summary={{ title: expectedPrice(casePreview), detail: zip && `${zip.zipCode} ${zip.name}` }}
      footer={casePreviewReferralBar(casePreview)}
      onClose={navigation.goBack}
      onShare={() => mobileCasePreviewService.shareCasePreview()}
      onToggleFavorite={() => mobileFavoritesService.toggleCasePreview(casePreview)}
      onHeaderTransparencyChange={(isTransparent) =>
        mobileCasePreviewService.setHeaderTransparent(isTransparent)
      }
    >
      <PageSections sections={PREVIEW_SECTIONS} sectionProps={{ casePreview }} />
    </HomePage>
  );
}
