import { StyleSheet } from 'react-native';
import { colors } from '@/ui/mobile-ui/colors';
import { locale } from '@/ui/mobile-ui/da';
import { MobileUiText } from '@/ui/mobile-ui/mobile-ui-text/mobile-ui-text';
import { Pressable } from '@/ui/mobile-ui/pressable/pressable';
import { TOUCH_TARGET } from '@/ui-assets/spacing';

export function NotNow({ onPress }: { onPress: () => void }) {
  return (
    <Pressable style={styles.link} onPress={onPress}>
      <MobileUiText color={colors.red}>{locale.search.saveSearch.notNow}</MobileUiText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: TOUCH_TARGET },
});
