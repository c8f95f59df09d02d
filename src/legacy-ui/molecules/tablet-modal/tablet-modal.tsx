import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { Overlay } from '@/ui/hosts/sheet-host/overlay';
import { colors } from '../../tokens/colors';
import { rounded, spacings } from '../../tokens/sizes';

export type TabletModalProps = {
  visible: boolean;
  /** What screen readers call it. */
  label: string;
  /** What a pull downwards and the back button ask for. */
  onClose: () => void;
  children: ReactNode;
};

/** As wide as the content of a dialog should be on a tablet. It needs the sheet host. */
export function TabletModal({ visible, label, onClose, children }: TabletModalProps) {
  const window = useDimensions('window');
  return (
    <Overlay isVisible={visible} label={label} placement="center" canBePulled onClose={onClose}>
      <View style={[styles.box, { width: window.width * 0.55, height: window.height - spacings.Medium }]}>
        {children}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', maxHeight: '100%', borderRadius: rounded.xl, backgroundColor: colors.white },
});
