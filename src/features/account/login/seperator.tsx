import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS, QUIET_TEXT } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export function Seperator() {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text style={styles.text}>Eller</Text>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.md, marginVertical: SPACING.md },
  line: { flex: 1, height: 1, backgroundColor: COLORS.border.greys10 },
  text: { ...TYPE.small, color: QUIET_TEXT },
});
