import { type ReactNode, use, useEffect, useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { backButton } from '@/platform/back-button/back-button';
import type { Box } from '@/platform/device/measure-on-page';
import { useDimensions } from '@/platform/device/use-dimensions';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { isMeantForBefore } from '@/ui/ui-atoms/press-area/double-tap';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';
import { MARGIN, placePopover } from './place-popover';

type PopoverLayerProps = {
  label: string;
  anchorBox?: Box;
  side: 'above' | 'below';
  onClose: () => void;
  children: ReactNode;
};

/** What lies over the screen while a popover is open. */
export function PopoverLayer({ label, anchorBox, side, onClose, children }: PopoverLayerProps) {
  const window = useDimensions('window');
  const [size, setSize] = useState<{ width: number; height: number }>();
  useEffect(
    () =>
      backButton.onPress(() => {
        onClose();
        return true;
      }),
    [onClose],
  );
  const isOnScreen = use(IsOnScreen);
  useEffect(() => {
    if (!isOnScreen) onClose();
  }, [isOnScreen, onClose]);
  // What it stands beside is somewhere else then. A keyboard only takes some of the height.
  const [openedInWidth] = useState(window.width);
  const isTurned = window.width !== openedInWidth;
  useEffect(() => {
    if (isTurned) onClose();
  }, [isTurned, onClose]);
  const [openedAt] = useState(() => performance.now());
  const closeByPress = () => {
    // The second tap of a double tap would close it before anybody has read it.
    if (!isMeantForBefore(openedAt)) onClose();
  };
  const place = anchorBox && size && placePopover(anchorBox, size, window, side);
  return (
    <Modal
      visible
      aria-label={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <PressArea
        aria-label="Luk"
        pressedStyle={null}
        style={StyleSheet.absoluteFill}
        onPress={closeByPress}
      />
      <View
        style={[styles.content, { maxWidth: window.width - 2 * MARGIN }, place ?? styles.unplaced]}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      >
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  content: { position: 'absolute', borderRadius: CORNERS.small, ...SHADOWS.floating },
  unplaced: { opacity: 0 },
});
