import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { useDimensions } from '@/platform/device/use-dimensions';
import { FieldScrollView } from '@/platform/keyboard/field-scroll-view';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { Overlay } from '../sheet-host/overlay';

type SheetProps = SheetFrameProps & {
  isVisible: boolean;
  /** The back button, the Escape key and a pull ask for it, too: whoever leaves that way may come back. */
  onBackdropPress?: () => void;
};

type SheetFrameProps = {
  title: string;
  /** Stands before the title. */
  badge?: ReactNode;
  /** Gives the sheet its close icon, and is what all others ask for that close it unless they have their own. */
  onClose?: () => void;
  /** How high it stands on a phone: as its content needs, nearly to the top, or over the whole screen. */
  height?: 'content' | 'tall' | 'full';
  /** On a tablet a sheet is a panel at the right edge; a card is only as large as its content. */
  onTablet?: 'panel' | 'card';
  panelMinWidth?: number;
  /** Lines below the head and above the actions. */
  isDivided?: boolean;
  /** Mostly `SheetActions`. They stay in place while the content scrolls. */
  actions?: ReactNode;
  children: ReactNode;
};

const SHARE_OF_SCREEN = { content: 0.8, tall: 0.85, full: 1 };
const SHARE_OF_TABLET_WIDTH = 0.45;
const TOP_CORNERS = 40;

/** A panel over the app: from below on phones, from the right on tablets. It needs the sheet host. */
export function Sheet({ isVisible, onBackdropPress, ...frame }: SheetProps) {
  const { title, height = 'content', onClose } = frame;
  const { isTablet } = useDeviceInfo();
  return (
    <Overlay
      isVisible={isVisible}
      label={title}
      placement={isTablet ? 'right' : 'bottom'}
      canBePulled={!!onClose && !isTablet && height !== 'full'}
      onClose={onBackdropPress ?? onClose}
      onBackdropPress={onBackdropPress}
    >
      <SheetFrame {...frame} />
    </Overlay>
  );
}

function SheetFrame(props: SheetFrameProps) {
  const { title, badge, onClose, height = 'content', isDivided = true, actions, children } = props;
  const insets = useSafeAreaInsets();
  const { isTablet } = useDeviceInfo();
  const shape = useShape(props);
  return (
    <View style={[styles.sheet, shape, { paddingBottom: Math.max(insets.bottom, SPACING.md) }]}>
      {!isTablet && height !== 'full' && onClose && <View style={styles.grabber} />}
      <View style={[styles.head, isDivided && styles.lineBelow]}>
        {badge}
        <Heading level={2} style={styles.title}>
          {title}
        </Heading>
        {onClose && (
          <IconButton aria-label="Luk" style={styles.close} onPress={onClose}>
            <Icon name="Close" style={styles.closeIcon} />
          </IconButton>
        )}
      </View>
      <Body>{children}</Body>
      {actions && <View style={[styles.actions, isDivided && styles.lineAbove]}>{actions}</View>}
    </View>
  );
}

function useShape({ height = 'content', onTablet = 'panel', panelMinWidth }: SheetFrameProps): ViewStyle {
  const window = useDimensions('window');
  const insets = useSafeAreaInsets();
  const { isTablet } = useDeviceInfo();
  if (!isTablet) {
    const most = window.height * SHARE_OF_SCREEN[height];
    if (height === 'full') return { height: most, paddingTop: insets.top };
    return {
      ...styles.rounded,
      ...(height === 'tall' ? { height: most } : { maxHeight: most }),
    };
  }
  if (onTablet === 'card') return styles.rounded;
  return {
    width: Math.max(window.width * SHARE_OF_TABLET_WIDTH, panelMinWidth ?? 0),
    height: window.height,
    paddingTop: insets.top,
  };
}

/** Scrolls only when there is something to scroll, so that a short sheet can be pulled down by its content too. */
function Body({ children }: { children: ReactNode }) {
  const [room, setRoom] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <FieldScrollView
      scrollEnabled={contentHeight > room + 1}
      style={styles.body}
      contentContainerStyle={styles.content}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_width, height) => setContentHeight(height)}
    >
      {children}
    </FieldScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, backgroundColor: COLORS.white, ...SHADOWS.sheet },
  rounded: { borderTopLeftRadius: TOP_CORNERS, borderTopRightRadius: TOP_CORNERS },
  grabber: {
    position: 'absolute',
    top: SPACING.xs,
    alignSelf: 'center',
    width: 36,
    height: 5,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.border.subtle,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.sm,
    minHeight: 72,
    paddingHorizontal: SPACING.lg,
    paddingTop: SPACING.lg,
    paddingBottom: SPACING.md,
  },
  lineBelow: { borderBottomWidth: 1, borderColor: COLORS.border.subtle },
  title: { ...TYPE.title, flex: 1, fontWeight: 'bold', color: COLORS.content.primary },
  close: { marginRight: -SPACING.xs },
  closeIcon: { color: COLORS.content.primary },
  body: { flexGrow: 1, flexShrink: 1 },
  content: { paddingHorizontal: SPACING.lg },
  actions: { paddingHorizontal: SPACING.lg, paddingTop: SPACING.md },
  lineAbove: { borderTopWidth: 1, borderColor: COLORS.border.subtle },
});
