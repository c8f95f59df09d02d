/*
 * Draws a yellow box that says which messages the user is missing and points to where they can be
 * turned on. `type` picks the first sentence from `MISSING`, while the second is the same for
 * both. The whole box is one button, and where it leads is up to the owner's `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { colors } from '../../tokens/colors';
import { iconSizes, rounded, spacings } from '../../tokens/sizes';

/**
 * The allowed types are the keys of `MISSING`, so a sentence added there becomes a valid `type`
 * without a change here.
 */
export type NotificationInfoBoxProps = { type: keyof typeof MISSING; noIcon?: boolean; onPress?: () => void };

const MISSING = {
  favorite: 'Du får i øjeblikket ikke besked, når der er åbent hus eller prisændringer.',
  search: 'Du modtager ikke notifikationer, når der er opdateringer i din gemte søgning.',
};

/** Leads to the settings, where the user can agree to messages. */
export function NotificationInfoBox({ type, noIcon = false, onPress }: NotificationInfoBoxProps) {
  return (
    <Pressable style={styles.box} contentStyle={styles.row} onPress={onPress}>
      {!noIcon && <MobileUiIcon name="warning" style={styles.warning} />}
      <View style={styles.texts}>
        <MobileUiText bold size={16}>
          {MISSING[type]}
        </MobileUiText>
        <View style={styles.row}>
          <MobileUiText size={16} textStyle={styles.way}>
            Gå til email og notifikationer og giv os lov til at sende dig beskeder
          </MobileUiText>
          <MobileUiIcon name="arrow_right" style={styles.arrow} />
        </View>
      </View>
    </Pressable>
  );
}

/**
 * `row` is used twice, around the whole content and around the last line with its arrow. `flex: 1`
 * in `texts` and `way` gives the words the width the icons leave, so they wrap within the box.
 */
const styles = StyleSheet.create({
  box: { padding: spacings.small, borderRadius: rounded.base, backgroundColor: colors.theme.yellow[300] },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.mini },
  warning: { width: iconSizes.large, height: iconSizes.large },
  texts: { flex: 1, gap: spacings.macro },
  way: { flex: 1 },
  arrow: { width: iconSizes.mini, height: iconSizes.mini, color: colors.black },
});
