/*
 * Shows a home's pictures as a slideshow, with a round button for the map laid over its lower
 * edge. The kind of device decides which images are picked, how high the slideshow is and how far
 * in the button sits.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Case, OpenHouse } from '@/api-client/records/case';
import { DeviceType, toPresentationPageImages } from '@/domain/shared-constants/listing-images';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { useDimensions } from '@/platform/device/use-dimensions';
import { RoundedIconButton } from '../../atoms/rounded-icon-button/rounded-icon-button';
import { ImageSlideshow, slideshowHeight } from '../../molecules/image-slideshow/image-slideshow';
import { iconSizes } from '../../tokens/sizes';

export type AddressCarouselProps = {
  caseInstance: Pick<Case, 'images'>;
  openHouse?: OpenHouse;
  onClickSeeMore: () => void;
  onMapView: () => void;
};

const FROM_EDGE = 48;
/** On an iPad the rest of the page takes so much of the width. */
const SHARE_OF_PAGE = 0.55;

/** A home's pictures, with the way to the map. */
export function AddressCarousel({
  caseInstance,
  openHouse,
  onClickSeeMore,
  onMapView,
}: AddressCarouselProps) {
  const { isIPad } = useDeviceInfo();
  const { width } = useDimensions('window');
  const { images } = caseInstance;
  // Takes the first source of each image. One without sources becomes a blank string, which keeps
  // the number and order of pictures. The list is rebuilt only when the images or the kind of
  // device change.
  const imageUrls = useMemo(
    () =>
      toPresentationPageImages(images, isIPad ? DeviceType.Tablet : DeviceType.Mobile).map(
        ({ imageSources }) => imageSources[0]?.url ?? '',
      ),
    [images, isIPad],
  );
  // Half of what the page leaves free. On an iPad 1000 wide that is 0.225 × 1000 = 225, which puts
  // the button 225 + 48 = 273 from the right; on a phone it's 48.
  const pageMargin = isIPad ? ((1 - SHARE_OF_PAGE) / 2) * width : 0;
  return (
    <View>
      <ImageSlideshow
        imageUrls={imageUrls}
        openHouse={openHouse}
        isIPad={isIPad}
        onClickSeeMore={onClickSeeMore}
      />
      <RoundedIconButton
        aria-label="Se på kort"
        icon="map_marker"
        shadow
        style={[
          styles.map,
          { top: slideshowHeight(width, isIPad) - iconSizes.huge / 2, right: pageMargin + FROM_EDGE },
        ]}
        onPress={onMapView}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  map: { position: 'absolute' },
});
