import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Overlay } from '@/ui/hosts/sheet-host/overlay';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Text } from '@/ui/ui-atoms/text/text';
import { PicturePager } from '@/ui/ui-molecules/picture-pager/picture-pager';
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
  onClose: () => void;
};

/** Pictures on black, over the whole app, for as long as it is mounted. It needs the sheet host. */
export function FullscreenImages(props: FullscreenImagesProps) {
  return (
    <Overlay isVisible label="Billeder" placement="full" canBePulled onClose={props.onClose}>
      <Viewer {...props} />
    </Overlay>
  );
}

export default FullscreenImages;

function Viewer({ images, imagesHeight, startIndex = 0, onClose }: FullscreenImagesProps) {
  const [index, setIndex] = useState(startIndex);
  const window = useDimensions('window');
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.viewer, window]}>
      <PicturePager
        urls={images}
        width={window.width}
        // A phone on its side is lower than the pictures may be.
        height={Math.min(imagesHeight, window.height)}
        fit="contain"
        index={index}
        onIndexChange={setIndex}
      />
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
  viewer: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.black },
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
