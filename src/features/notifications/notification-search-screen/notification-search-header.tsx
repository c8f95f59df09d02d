import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';

export function NotificationSearchHeader() {
  const { goBack } = useNavigation();
  return (
    <View style={styles.row}>
      <IconButton
        aria-label="Tilbage"
        width={TOUCH_TARGET}
        height={TOUCH_TARGET}
        style={styles.back}
        onPress={goBack}
      >
        <Icon name="ArrowLeft" size="sm" />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: SPACING.xs, paddingTop: SPACING.xs },
  back: { backgroundColor: 'transparent' },
});
