import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/ui-assets/icon/icon';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { IconButton } from '../icon-button/icon-button';

type BackArrowProps = { style?: StyleProp<ViewStyle>; onPress: () => void };

/** At the top of a page, the way to the one before. */
export function BackArrow({ style, onPress }: BackArrowProps) {
  return (
    <IconButton
      aria-label="Tilbage"
      width={TOUCH_TARGET}
      height={TOUCH_TARGET}
      style={[styles.button, style]}
      onPress={onPress}
    >
      <Icon name="ArrowLeft" size="sm" />
    </IconButton>
  );
}

const styles = StyleSheet.create({ button: { backgroundColor: 'transparent' } });
