import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { PressArea } from '../press-area/press-area';
import { Text } from '../text/text';

type ArrowButtonProps = {
  size?: 'sm' | 'md';
  direction?: 'left' | 'right';
  children?: React.ReactNode;
  onPress?: () => void;
};

export function ArrowButton({ size = 'md', direction = 'right', children, onPress }: ArrowButtonProps) {
  return (
    <PressArea reach={11} style={styles.button} onPress={onPress}>
      {direction === 'left' && <Icon name="ArrowLeft" size="xs" />}
      <Text style={[styles.label, size === 'sm' ? TYPE.small : TYPE.body]}>{children}</Text>
      {direction === 'right' && <Icon name="ArrowRight" size="xs" />}
    </PressArea>
  );
}

export default ArrowButton;

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xxs, minHeight: 22 },
  label: { flexShrink: 1, fontWeight: 'bold', color: COLORS.content.primary },
});
