import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea, type PressAreaProps } from '@/ui/ui-atoms/press-area/press-area';
import { colors } from '../../tokens/colors';

type PressableProps = Omit<PressAreaProps, 'children' | 'pressedStyle'> & {
  children?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** Lets Android's ripple run over the edges. */
  rippleNoBorder?: boolean;
  /** No feedback to a touch. */
  noEffect?: boolean;
};

// Android answers a touch with a ripple, everything else by dimming the content.
const HAS_RIPPLE = Platform.OS === 'android';

export function Pressable({
  children,
  contentStyle,
  rippleNoBorder = false,
  noEffect = false,
  ...rest
}: PressableProps) {
  return (
    <PressArea
      {...rest}
      pressedStyle={null}
      android_ripple={noEffect ? {} : { color: colors.grays.DEFAULT, borderless: rippleNoBorder }}
    >
      {({ pressed }) => (
        <View style={[contentStyle, pressed && !noEffect && !HAS_RIPPLE && styles.dimmed]}>{children}</View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
});
