import type { ComponentProps } from 'react';
import { Picture } from '@/platform/picture/picture';
import { usePictureTries } from './use-picture-tries';

type LastingPictureProps = Omit<ComponentProps<typeof Picture>, 'onError'>;

/** A picture that comes by itself after a moment without connection. */
export function LastingPicture(props: LastingPictureProps) {
  const { tries, reportFailure } = usePictureTries(props.source);
  return <Picture key={tries} {...props} onError={reportFailure} />;
}
