import { useState } from 'react';
import { caseImagePlaceholder } from '@/domain/shared-constants/image-sizes';
import { absoluteUrl } from '@/foundation/mobile-utils/absolute-url';
import { usePlaceholders } from '@/ui/ui-molecules/picture-pager/use-placeholders';
import { SwipeableImages } from '@/ui/ui-molecules/swipeable-images/swipeable-images';

type AddressObliquePhotosProps = {
  /** Those of the first render stay. A page that turns to another address gives the photos another `key`. */
  imageUrls: readonly string[];
  onPress?: (index: number) => void;
};

/** A home seen from the air. When one photo is missing, a placeholder stands for them all and leads nowhere. */
export function AddressObliquePhotos({ imageUrls, onPress }: AddressObliquePhotosProps) {
  const [photos] = useState(imageUrls);
  const { hasFailed, reportFailure } = usePlaceholders(photos);
  return (
    <SwipeableImages
      images={hasFailed ? [absoluteUrl(caseImagePlaceholder)] : photos}
      onPress={hasFailed ? undefined : onPress}
      onError={reportFailure}
    />
  );
}

export default AddressObliquePhotos;
