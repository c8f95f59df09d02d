import { StyleSheet, View } from 'react-native';
import type { OpenHouse } from '@/api-client/records/case';
import { useAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-analytics';
import { device } from '@/platform/device/device';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Picture } from '@/platform/picture/picture';
import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';
import { PagingCarousel } from '@/ui/ui-molecules/paging-carousel/paging-carousel';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { OpenHouseBlock } from '../../atoms/open-house-block/open-house-block';
import { locale } from '../../da';
import { CASE_PLACEHOLDER, isImageLink } from './image-from-case';

export type ImageSlideshowProps = {
  imageUrls: readonly string[];
  onClickSeeMore: () => void;
  openHouse?: OpenHouse;
  isIPad?: boolean;
};

const DOT_SIZES = { dot: 18, between: 10 };

/** A home's pictures, and at their end the way to more of them. */
export function ImageSlideshow({
  imageUrls,
  onClickSeeMore,
  openHouse,
  isIPad = false,
}: ImageSlideshowProps) {
  const { width } = useDimensions('window');
  const statusBarHeight = useStatusBarHeight();
  // On Android the phone's own signs cover the upper edge of the pictures.
  const below = device.os === 'android' ? statusBarHeight : 0;
  const { logEvent } = useAnalytics();
  const height = slideshowHeight(width, isIPad);
  const [first = ''] = imageUrls;
  const urls = [first, ...imageUrls.slice(1), first];
  const pages = urls.map((url, position) => ({ url: isImageLink(url) ? url : CASE_PLACEHOLDER, position }));
  return (
    <PagingCarousel
      items={pages}
      keyOf={({ position }) => String(position)}
      width={width}
      height={height}
      dotSizes={DOT_SIZES}
      onPageChange={(page, before) =>
        logEvent('search_tool', { type: 'image_carousel', variation: page > before ? 'right' : 'left' })
      }
      renderPage={({ url, position }) => {
        const isLast = position === urls.length - 1;
        return (
          <>
            <Picture
              source={url}
              alt={isLast ? '' : `Billede ${position + 1} af ${urls.length - 1}`}
              blurRadius={isLast ? 5 : undefined}
              style={{ width, height }}
            />
            {position === 0 && openHouse && (
              <OpenHouseBlock
                date={openHouse.date}
                withRegistration={openHouse.signUp}
                openHouse={openHouse}
              />
            )}
            {isLast && (
              <View style={styles.middle}>
                <MobileUiButton
                  title={locale.search.places.seMorePics}
                  fontSize={14}
                  style={[styles.more, { top: below }]}
                  onPress={onClickSeeMore}
                />
              </View>
            )}
          </>
        );
      }}
    />
  );
}

export function slideshowHeight(windowWidth: number, isIPad: boolean) {
  return isIPad ? windowWidth / 3 : 250;
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  more: { width: 251 },
});
