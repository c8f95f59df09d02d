import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Overlay } from '@/ui/hosts/sheet-host/overlay';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Text } from '@/ui/ui-atoms/text/text';
import { PicturePager } from '@/ui/ui-molecules/picture-pager/picture-pager';
import { ZoomArea, type ZoomAreaProps } from '@/ui/ui-molecules/zoom-area/zoom-area';
import { fitInto, type Size } from '@/ui/ui-molecules/zoom-area/zoom-place';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type FullscreenImagesProps = {
  /** Addresses of the pictures. */
  images: readonly string[];
  imagesHeight: number;
  /** The picture that is shown first. */
  startIndex?: number;
  /** Told of each other picture that people turn to. */
  onShow?: (index: number) => void;
  onClose: () => void;
};

/** Pictures on black, over the whole app, for as long as it is mounted. It needs the sheet host. */
export function FullscreenImages(props: FullscreenImagesProps) {
  const [isEnlarged, setIsEnlarged] = useState(false);
  return (
    <Overlay
      isVisible
      label="Billeder"
      placement="full"
      // A finger moves an enlarged picture.
      canBePulled={!isEnlarged}
      onClose={props.onClose}
    >
      <Viewer {...props} isEnlarged={isEnlarged} onEnlarge={setIsEnlarged} />
    </Overlay>
  );
}

export default FullscreenImages;

type ViewerProps = FullscreenImagesProps & Pick<ZoomAreaProps, 'isEnlarged' | 'onEnlarge'>;

function Viewer({
  images,
  imagesHeight,
  startIndex = 0,
  isEnlarged,
  onEnlarge,
  onShow,
  onClose,
}: ViewerProps) {
  const [index, setIndex] = useState(startIndex);
  const window = useDimensions('window');
  const { top } = useSafeAreaInsets();
  // A phone on its side is lower than the pictures may be.
  const height = Math.min(imagesHeight, window.height);
  const room = { width: window.width, height };
  const [ownSizes, setOwnSizes] = useState<Partial<Record<string, Size>>>({});
  return (
    <View style={styles.viewer}>
      <ZoomArea
        // A turned phone shows the whole picture again.
        key={window.width}
        area={window}
        content={fitInto(room, ownSizes[images[index] ?? ''] ?? room)}
        isEnlarged={isEnlarged}
        onEnlarge={onEnlarge}
      >
        <PicturePager
          urls={images}
          width={window.width}
          height={height}
          fit="contain"
          canBeEnlarged
          isHeld={isEnlarged}
          index={index}
          onLoad={(url, size) => setOwnSizes((others) => ({ ...others, [url]: size }))}
          onIndexChange={(position) => {
            setIndex(position);
            onShow?.(position);
            onEnlarge(false);
          }}
        />
      </ZoomArea>
      <View style={[styles.bar, { top: Math.max(DISTANCE_FROM_TOP, top + SPACING.xs) }]}>
        <IconButton aria-label="Luk" onPress={onClose}>
          <Icon name="Close" size="sm" style={{ color: COLORS.content.primary }} />
        </IconButton>
        <View style={styles.counter}>
          <Text style={styles.count}>{`${index + 1}/${images.length}`}</Text>
        </View>
      </View>
    </View>
  );
}

const DISTANCE_FROM_TOP = 48;

const styles = StyleSheet.create({
  viewer: { backgroundColor: COLORS.black },
  bar: {
    position: 'absolute',
    right: SPACING.lg,
    left: SPACING.lg,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  counter: {
    alignItems: 'center',
    minWidth: 48,
    paddingHorizontal: SPACING.xxs,
    paddingVertical: SPACING.xxs,
    borderRadius: CORNERS.small,
    backgroundColor: 'rgba(48, 48, 48, 0.72)',
  },
  count: { ...TYPE.small, color: COLORS.white },
});
