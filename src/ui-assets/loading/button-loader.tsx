import { View } from 'react-native';
import { COLORS } from '../colors';
import { Wave } from './wave';

const dot = { width: 6, height: 6, borderRadius: 3, backgroundColor: COLORS.white };

/** Stands in for the label of a dark button that is busy. */
export function ButtonLoader() {
  return (
    <Wave width={36} height={36}>
      <View style={dot} />
      <View style={dot} />
      <View style={dot} />
    </Wave>
  );
}
