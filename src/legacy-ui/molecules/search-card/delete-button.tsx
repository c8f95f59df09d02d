/*
 * Draws the round red cross that deletes a search. It sets only its layer and absolute position;
 * the card gives the offsets and handles the press.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { RoundedIconButton } from '../../atoms/rounded-icon-button/rounded-icon-button';
import { colors } from '../../tokens/colors';
import { iconSizes } from '../../tokens/sizes';

type DeleteButtonProps = { style: StyleProp<ViewStyle>; onPress: () => void };

/** Lies over a corner of a search while the list is edited. */
export function DeleteButton({ style, onPress }: DeleteButtonProps) {
  return (
    <RoundedIconButton
      aria-label="Slet søgning"
      icon="close"
      size={iconSizes.medium}
      backgroundColor={colors.red}
      iconColor={colors.white}
      style={[styles.place, style]}
      onPress={onPress}
    />
  );
}

/**
 * Being absolute, it takes no room in the card's layout. The caller's style comes after this one
 * and can override it.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 1 },
});
