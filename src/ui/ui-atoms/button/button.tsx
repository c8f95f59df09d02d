import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { ButtonLoader } from '@/ui-assets/loading/button-loader';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { PressArea } from '../press-area/press-area';
import { Text } from '../text/text';

type ButtonProps = {
  variant?: keyof typeof FILL;
  fullWidth?: boolean;
  disabled?: boolean;
  /** Shown by the variant "secondary" only. The button can still be pressed. */
  loading?: boolean;
  children?: React.ReactNode;
  onPress?: () => void;
};

const FILL = {
  external: COLORS.bg.realEstate,
  secondary: COLORS.bg.btn,
  primary: COLORS.content.action,
  green: COLORS.bg.realEstate,
};

export function Button({
  variant = 'external',
  fullWidth = false,
  disabled = false,
  loading = false,
  children,
  onPress,
}: ButtonProps) {
  const isLoading = loading && variant === 'secondary';
  return (
    <PressArea
      disabled={disabled}
      aria-busy={isLoading}
      style={[
        styles.button,
        { backgroundColor: FILL[variant] },
        fullWidth && styles.fullWidth,
        disabled && styles.disabled,
      ]}
      pressedStyle={null}
      onPress={onPress}
    >
      {({ pressed }) => (
        <>
          <View style={[styles.content, pressed && styles.pressed, isLoading && styles.hidden]}>
            <Text style={styles.label}>{children}</Text>
            {variant === 'external' && <Icon name="External" size="sm" style={styles.icon} />}
          </View>
          {isLoading && (
            <View style={styles.loader}>
              <ButtonLoader />
            </View>
          )}
        </>
      )}
    </PressArea>
  );
}

export default Button;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: SPACING.lg,
    paddingVertical: SPACING.xs,
    borderRadius: CORNERS.medium,
  },
  fullWidth: { width: '100%' },
  disabled: { opacity: 0.5 },
  content: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  pressed: { opacity: 0.8 },
  hidden: { opacity: 0 },
  label: { ...TYPE.body, flexShrink: 1, fontWeight: 'bold', textAlign: 'center', color: COLORS.white },
  icon: { color: COLORS.white },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    // It may go while a mouse is pressed on it, and the press would go with it.
    pointerEvents: 'none',
  },
});
