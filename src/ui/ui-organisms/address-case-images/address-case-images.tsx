import type { ReactNode } from 'react';
import type { ResponsiveImage } from '@/api-client/records/image';
import { toPresentationPageImages } from '@/domain/shared-constants/listing-images';
import { absoluteUrl } from '@/foundation/mobile-utils/absolute-url';
import { usePlaceholders } from '@/ui/ui-molecules/picture-pager/use-placeholders';
import { SwipeableImages } from '@/ui/ui-molecules/swipeable-images/swipeable-images';
import type { IconName } from '@/ui-assets/icon/icon';

type AddressCaseImagesProps = {
  images?: readonly ResponsiveImage[];
  isIncomplete?: boolean;
  hasFloorPlan: boolean;
  /** Stands at the bottom left, over the pictures. */
  children?: ReactNode;
  onPress?: (index: number) => void;
};

const FLOOR_PLAN: readonly IconName[] = ['Floorplan'];

/** The pictures of a home for sale or for rent. */
export function AddressCaseImages({
  images,
  isIncomplete,
  hasFloorPlan,
  children,
  onPress,
}: AddressCaseImagesProps) {
  const urls = toPresentationPageImages(images).map(({ imageSources }) => absoluteUrl(imageSources[0]?.url));
  const { shownUrls, reportFailure } = usePlaceholders(urls);
  return (
    <SwipeableImages
      images={shownUrls}
      isIncomplete={isIncomplete}
      detailIcons={hasFloorPlan ? FLOOR_PLAN : undefined}
      // Without pictures, a placeholder stands for them, and the floor plans come first.
      onPress={images?.length ? onPress : onPress && (() => onPress(0))}
      onError={reportFailure}
    >
      {children}
    </SwipeableImages>
  );
}

export default AddressCaseImages;
