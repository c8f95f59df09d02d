import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BackArrow } from '@/ui/ui-atoms/back-arrow/back-arrow';
import { SPACING } from '@/ui-assets/spacing';

export function NotificationSearchHeader() {
  const { goBack } = useNavigation();
  return (
    <View style={styles.row}>
      <BackArrow onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: SPACING.xs, paddingTop: SPACING.xs },
});
