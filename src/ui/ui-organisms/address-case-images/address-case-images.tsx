import { type ReactNode, useState } from 'react';
import type { ResponsiveImage } from '@/api-client/records/image';
import { caseImagePlaceholder } from '@/domain/shared-constants/image-sizes';
import { toPresentationPageImages } from '@/domain/shared-constants/listing-images';
import { absoluteUrl } from '@/ui/ui-molecules/case-list-card/card-picture-urls';
import { SwipeableImages } from '@/ui/ui-molecules/swipeable-images/swipeable-images';
import type { IconName } from '@/ui-assets/icon/icon';

type AddressCaseImagesProps = {
  images?: readonly ResponsiveImage[];
  hasFloorPlan: boolean;
  /** Stands at the bottom left, over the pictures. */
  children?: ReactNode;
  onPress?: () => void;
};

const FLOOR_PLAN: readonly IconName[] = ['Floorplan'];

/** The pictures of a home for sale or for rent. */
export function AddressCaseImages({ images, hasFloorPlan, children, onPress }: AddressCaseImagesProps) {
  const [failedUrls, setFailedUrls] = useState<readonly string[]>([]);
  const urls = toPresentationPageImages(images).map(({ imageSources }) => absoluteUrl(imageSources[0]?.url));
  return (
    <SwipeableImages
      images={urls.map((url) => (failedUrls.includes(url) ? absoluteUrl(caseImagePlaceholder) : url))}
      detailIcons={hasFloorPlan ? FLOOR_PLAN : undefined}
      onPress={onPress}
      onError={(url) => setFailedUrls((others) => [...others, url])}
    >
      {children}
    </SwipeableImages>
  );
}

export default AddressCaseImages;
