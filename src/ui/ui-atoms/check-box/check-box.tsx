import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { PressArea } from '../press-area/press-area';

type CheckBoxProps = {
  'aria-label': string;
  checked?: boolean;
  onChange?: (checked: boolean) => void;
};

export function CheckBox({ 'aria-label': label, checked = false, onChange }: CheckBoxProps) {
  return (
    <PressArea
      role="checkbox"
      aria-label={label}
      aria-checked={checked}
      reach={10}
      style={styles.box}
      onPress={() => onChange?.(!checked)}
    >
      {checked && <Icon name="Check" size="sm" style={styles.check} />}
    </PressArea>
  );
}

export default CheckBox;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.small,
    backgroundColor: COLORS.white,
  },
  check: { color: COLORS.content.secondary },
});
