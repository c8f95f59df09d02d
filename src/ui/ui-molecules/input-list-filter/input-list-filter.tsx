import { StyleSheet } from 'react-native';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { TYPE } from '@/ui-assets/type';
import { SquareOptions } from '../square-options/square-options';

type InputListFilterProps = {
  range: readonly [min: number, max: number];
  selected?: readonly number[];
  onSelect: (value: number) => void;
};

/** The whole numbers of a range, each to be chosen by itself. */
export function InputListFilter({ range: [min, max], selected = [], onSelect }: InputListFilterProps) {
  const numbers = Array.from({ length: Math.max(0, max - min + 1) }, (_, step) => min + step);
  return (
    <SquareOptions options={numbers} selected={selected} nameOf={String} onSelect={onSelect}>
      {(value) => <Text style={styles.number}>{value}</Text>}
    </SquareOptions>
  );
}

export default InputListFilter;

const styles = StyleSheet.create({
  number: { ...TYPE.body, color: COLORS.content.primary },
});
