import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { FieldScrollView } from '@/platform/keyboard/field-scroll-view';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { Overlay } from '../sheet-host/overlay';

type DialogProps = {
  isVisible: boolean;
  /** What screen readers call it. */
  label: string;
  /** What the back button and the Escape key ask for. Without it, only the content leads out. */
  onClose?: () => void;
  onBackdropPress?: () => void;
  maxWidth?: number;
  cornerRadius?: number;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const SHARE_OF_SCREEN = 0.9;

/** A white card in the middle of the screen, over everything else. It needs the sheet host. */
export function Dialog({
  maxWidth = 400,
  cornerRadius = CORNERS.large,
  style,
  children,
  ...overlay
}: DialogProps) {
  const window = useDimensions('window');
  return (
    <Overlay {...overlay} placement="center">
      <View
        style={[
          styles.card,
          { width: Math.min(window.width * SHARE_OF_SCREEN, maxWidth), borderRadius: cornerRadius },
        ]}
      >
        <FieldScrollView alwaysBounceVertical={false} contentContainerStyle={[styles.content, style]}>
          {children}
        </FieldScrollView>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    overflow: 'hidden',
    backgroundColor: COLORS.white,
    ...SHADOWS.floating,
  },
  content: { padding: SPACING.lg },
});
