/*
 * Draws the red text link that closes the save dialog without saving, shared by its signed-in and
 * signed-out content.
 */
import { StyleSheet } from 'react-native';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { locale } from '../../da';
import { colors } from '../../tokens/colors';

export function NotNow({ onPress }: { onPress: () => void }) {
  return (
    <Pressable style={styles.link} onPress={onPress}>
      <MobileUiText color={colors.red}>{locale.search.saveSearch.notNow}</MobileUiText>
    </Pressable>
  );
}

/**
 * The text alone is lower than a finger needs, so `minHeight` enlarges the pressable area and
 * `justifyContent` keeps the words in its middle.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: TOUCH_TARGET },
});
