import { useMemo } from 'react';
import {
  CASE_IMAGE_PRESENTATION_HEIGHT_MOBILE,
  CASE_IMAGE_PRESENTATION_HEIGHT_TABLET,
} from '@/domain/shared-constants/listing-images';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { presentationQuery } from '@/foundation/presentation-variant';
import type { ScreenProps } from '@/foundation/routes';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useStored } from '@/state/use-stored';
import { useIsSaved } from '@/ui/connected/home-card/use-is-saved';
import { AbsentHome } from '../home-page/absent-home';
import { RealtorBar } from '../home-page/realtor-bar';
import { useShownCase } from '../home-page/use-shown-case';
import { useSeeAtRealtor } from '../presentation-hooks/use-see-at-realtor';
import { useSharing } from '../presentation-hooks/use-sharing';
import { casePictures } from './case-pictures';
import { GalleryPage } from './gallery-page';

const PICTURE_HEIGHT = isTablet
  ? CASE_IMAGE_PRESENTATION_HEIGHT_TABLET
  : CASE_IMAGE_PRESENTATION_HEIGHT_MOBILE;

/** The pictures and floor plans of a home for sale or for rent. */
export function PresentationGallery({ route, navigation }: ScreenProps<'presentation-gallery'>) {
  const { isLoading, shownCase: home, tryAgain } = useShownCase(route.params?.caseID ?? '');
  const isSaved = useIsSaved(home);
  const variant = useStored(presentationQuery.caseVariant$);
  const { handleSeeAtRealtor } = useSeeAtRealtor({ caseInstance: home });
  const { handleShareCase } = useSharing();
  const pictures = useMemo(() => (home ? casePictures(home) : []), [home]);

  if (!home) return <AbsentHome isLoading={isLoading} onTryAgain={tryAgain} onClose={navigation.goBack} />;
  return (
    <GalleryPage
      pictures={pictures}
      pictureHeight={PICTURE_HEIGHT}
      firstPicture={route.params?.firstPicture}
      isFavorite={isSaved}
      footer={<RealtorBar realtor={home.realtor} onSeeAtRealtor={handleSeeAtRealtor} />}
      onBack={navigation.goBack}
      onShare={() => home.caseUrl && handleShareCase(home.caseUrl)}
      onToggleFavorite={() => mobileFavoritesService.toggleCase(home, variant === 'highlighted')}
    />
  );
}
