/*
 * A controlled tick box: it holds no state, hands the opposite of `checked` to `onChange`, and
 * changes its look only once the caller passes the new value back.
 */
import { PressArea } from '../press-area/press-area';
import { CheckMark } from './check-mark';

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
      onPress={() => onChange?.(!checked)}
    >
      <CheckMark isChecked={checked} />
    </PressArea>
  );
}

export default CheckBox;
