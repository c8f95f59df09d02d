import { useMemo } from 'react';
import {
  ADDRESS_IMAGE_PRESENTATION_HEIGHT_MOBILE,
  ADDRESS_IMAGE_PRESENTATION_HEIGHT_TABLET,
} from '@/domain/shared-constants/listing-images';
import { createObliquePhotoUrls } from '@/foundation/mobile-utils/create-oblique-photo-urls';
import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import type { ScreenProps } from '@/foundation/routes';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useIsSaved } from '@/ui/connected/home-card/use-is-saved';
import { AbsentHome } from '../home-page/absent-home';
import { addressLink } from '../home-page/address-link';
import { useShownAddress } from '../home-page/use-shown-address';
import { useSharing } from '../presentation-hooks/use-sharing';
import { GalleryPage } from './gallery-page';

const PICTURE_HEIGHT = isTablet
  ? ADDRESS_IMAGE_PRESENTATION_HEIGHT_TABLET
  : ADDRESS_IMAGE_PRESENTATION_HEIGHT_MOBILE;

/** A home that is not for sale, seen from the air. */
export function PresentationSoldGallery({ route, navigation }: ScreenProps<'presentation-sold-gallery'>) {
  const addressID = route.params?.addressID ?? '';
  const { shownAddress: address, isLoading, tryAgain } = useShownAddress(addressID);
  const isSaved = useIsSaved(address);
  const { handleShareAdress } = useSharing();
  const pictures = useMemo(() => createObliquePhotoUrls(addressID).map((url) => ({ url })), [addressID]);

  if (!address) return <AbsentHome isLoading={isLoading} onTryAgain={tryAgain} onClose={navigation.goBack} />;
  return (
    <GalleryPage
      pictures={pictures}
      pictureHeight={PICTURE_HEIGHT}
      firstPicture={route.params?.firstPicture}
      isFavorite={isSaved}
      onBack={navigation.goBack}
      onShare={() => handleShareAdress(addressLink(address))}
      onToggleFavorite={() => mobileFavoritesService.toggleAddress(address)}
    />
  );
}
