import { isTablet } from '@/foundation/mobile-utils/platform-flags';
import { CardRow, type CardRowProps } from '../card-row/card-row';
import { usePinImageHeight } from './use-pin-image-height';

const SHARE_OF_TABLET = 0.25;

/** Several homes at one place. */
export function PinCardRow<Home>({
  renderCard,
  ...homes
}: Pick<CardRowProps<Home>, 'homes' | 'keyOf' | 'renderCard'>) {
  const highest = usePinImageHeight();
  return (
    <CardRow
      {...homes}
      widthFactor={isTablet ? SHARE_OF_TABLET : undefined}
      renderCard={(home, { width, imageHeight }) =>
        renderCard(home, { width, imageHeight: Math.min(imageHeight, highest) })
      }
    />
  );
}
