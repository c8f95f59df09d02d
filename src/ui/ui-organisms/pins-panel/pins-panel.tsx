import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { takeFocus } from '@/ui/hosts/sheet-host/take-focus';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';

type PinsPanelProps = {
  /** Given, the panel hovers over the map. Otherwise it stands at its lower edge. */
  floatingWidth?: number;
  /** The same function for as long as the panel is open. */
  onClose: () => void;
  children: ReactNode;
};

/** The homes of a chosen pin, over the map. The back button closes it. */
export function PinsPanel({ floatingWidth, onClose, children }: PinsPanelProps) {
  const panel = useRef<ViewInstance>(null);
  const giveFocusBack = useRef<() => void>(undefined);
  useEffect(() => {
    // Whoever chose the pin by a key finds its homes next.
    if (panel.current) giveFocusBack.current = takeFocus(panel.current);
  }, []);
  const close = useCallback(() => {
    onClose();
    // Not when a touch of the map closes it: the map would go back to the pin.
    giveFocusBack.current?.();
  }, [onClose]);
  useClosedByBack(true, close);
  const isFloating = floatingWidth !== undefined;
  return (
    <View pointerEvents="box-none" style={[styles.place, isFloating && styles.placeAfloat]}>
      <View
        ref={panel}
        role="region"
        aria-label="Valgte boliger"
        tabIndex={-1}
        style={[styles.panel, isFloating ? [styles.floating, { width: floatingWidth }] : styles.bottom]}
      >
        <IconButton
          aria-label="Luk"
          width={TOUCH_TARGET}
          height={TOUCH_TARGET}
          style={styles.close}
          onPress={close}
        >
          <Icon name="Close" size="sm" />
        </IconButton>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  // Low enough to leave the pin in sight, which the map brings to its middle.
  placeAfloat: { alignItems: 'center', padding: SPACING.lg },
  panel: {
    paddingVertical: SPACING.md,
    backgroundColor: COLORS.white,
    ...SHADOWS.sheet,
  },
  bottom: {
    borderTopLeftRadius: CORNERS.large,
    borderTopRightRadius: CORNERS.large,
  },
  floating: { maxWidth: '100%', borderRadius: CORNERS.large },
  close: {
    position: 'absolute',
    top: -TOUCH_TARGET - SPACING.sm,
    right: SPACING.md,
    ...SHADOWS.floating,
  },
});
