import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Modal, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { backButton } from '@/platform/back-button/back-button';
import { useDimensions } from '@/platform/device/use-dimensions';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';
import { type Box, placePopover } from './place-popover';

type PopoverProps = {
  /** What screen readers call the content. */
  label: string;
  /** What a press on the children opens. */
  content: ReactNode;
  side?: 'above' | 'below';
  /** How far touches count beyond the children. */
  reach?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Explains what it stands beside. The next press anywhere closes it. */
export function Popover({ label, content, side = 'above', reach, style, children }: PopoverProps) {
  const anchor = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [anchorBox, setAnchorBox] = useState<Box>();

  const open = () => {
    anchor.current?.measureInWindow((x, y, width, height) => setAnchorBox({ x, y, width, height }));
    setIsOpen(true);
  };
  return (
    <View ref={anchor} collapsable={false} style={style}>
      <PressArea reach={reach} aria-expanded={isOpen} onPress={open}>
        {children}
      </PressArea>
      {isOpen && (
        <Layer label={label} anchorBox={anchorBox} side={side} onClose={() => setIsOpen(false)}>
          {content}
        </Layer>
      )}
    </View>
  );
}

type LayerProps = {
  label: string;
  anchorBox?: Box;
  side: 'above' | 'below';
  onClose: () => void;
  children: ReactNode;
};

function Layer({ label, anchorBox, side, onClose, children }: LayerProps) {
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
      <PressArea aria-label="Luk" pressedStyle={null} style={StyleSheet.absoluteFill} onPress={onClose} />
      <View
        style={[styles.content, place ?? styles.unplaced]}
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
