/*
 * Draws a red icon button whose drawn size can be small while its pressable area stays large
 * enough for a finger.
 */
import type { IconName } from '@/ui-assets/icon/icon';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { Pressable } from '../../atoms/pressable/pressable';
import { colors } from '../../tokens/colors';

type CardButtonProps = { 'aria-label': string; icon: IconName; size: number; onPress?: () => void };

/** A red icon beside the title of a search. */
export function CardButton({ 'aria-label': label, icon, size, onPress }: CardButtonProps) {
  return (
    <Pressable aria-label={label} reach={Math.max(0, (TOUCH_TARGET - size) / 2)} onPress={onPress}>
      <MobileUiIcon name={icon} style={{ width: size, height: size, color: colors.red }} />
    </Pressable>
  );
}
